using Quarn.Core.Asyncs;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>A short scene in which the house explains itself.</summary>
public abstract class TutorialScenarioBase : Component
{
    public abstract Promise DoExecute();
}
