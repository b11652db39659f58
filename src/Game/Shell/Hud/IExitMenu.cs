namespace MetaGame;

/// <summary>A button over a running scene that leads out of it.</summary>
public interface IExitMenu
{
    /// <summary>The child wants to leave. What that means is decided by who listens.</summary>
    event Action? Exit;

    void SetVisible(bool value);
}
