namespace Quarn.Analytics;

/// <summary>Describes one adapter and makes it.</summary>
public abstract class AnalyticEventsAdapterConfig : Asset
{
    public abstract string Name { get; }

    public abstract IEventsAdapter CreateInstance();

    /// <summary>Copies what the service needs in the scene under `parent`.</summary>
    public abstract void InstantiateTemplates(SceneObject parent);
}
