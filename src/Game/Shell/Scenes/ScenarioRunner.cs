using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>A scenario runner whose arguments and result are not known: enough to open any scene alone.</summary>
public abstract class ScenarioRunner : IDisposable
{
    protected ScenarioRunner()
    {
    }

    /// <summary>What the last run without arguments ended with.</summary>
    public abstract object? Result { get; }

    public abstract bool HasResult { get; }

    /// <summary>The last run came to the point where the child sees the scene.</summary>
    public bool HasOpened { get; protected set; }

    public abstract string? GetTestMusicTrack();

    /// <summary>Looks for the scenario of the active scene.</summary>
    public abstract void Load();

    public abstract bool IsScenarioSupported();

    public abstract Promise RunScenarioWithoutArgsAsync(Transition? hideTransition);

    /// <summary>The scene has been read again. Whoever waits for its result gets that of the new play.</summary>
    public abstract void PlayAgain();

    public virtual void Dispose()
    {
    }
}
