namespace MetaGame.Tutorials;

public interface ITutorialStop
{
    /// <summary>The hand fades and goes.</summary>
    void Stop();
}
