namespace Zuraverov.Tutorials.Scenarios.ContextTutorial;

/// <summary>Beside a hint, it says when that makes sense.</summary>
public interface ITutorialFilter
{
    bool isAvailableForTutorial { get; }
}
