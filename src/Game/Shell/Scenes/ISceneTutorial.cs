namespace MetaGame;

/// <summary>The component that shows the helping hands of a scene.</summary>
public interface ISceneTutorial
{
    void SetTutorialEnabled(bool value);
}
