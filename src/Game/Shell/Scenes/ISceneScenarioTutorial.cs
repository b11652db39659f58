namespace MetaGame;

public interface ISceneScenarioTutorial<TArgs>
{
    void InitTutorial(ISceneTutorial tutorial, TArgs args);
}
