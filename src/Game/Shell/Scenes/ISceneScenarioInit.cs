namespace MetaGame;

/// <summary>Marks the one component that drives a scene. It hears the scene's arguments before anything else happens.</summary>
public interface ISceneScenarioInit<TArgs>
{
    void Init(TArgs args);
}
