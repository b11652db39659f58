namespace MetaGame.Tutorials;

public interface ITutorialStop
{
    /// <summary>The hand fades and goes.</summary>
    void Stop();

    /// <summary>The hand is hidden, and begins anew when it comes back.</summary>
    void SetAside(bool value);
}
