using Quarn.Core.Asyncs;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>A short scene in which the house explains itself.</summary>
public abstract class TutorialScenarioBase : Component
{
    public abstract Promise DoExecute();

    /// <summary>Whoever touches something has begun to play, and needs no guide.</summary>
    public static async Promise TouchedAsync()
    {
        while (Pointers.Down.Count == 0)
            await Timeline.SkipFrame();
    }
}
