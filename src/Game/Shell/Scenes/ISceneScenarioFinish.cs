namespace MetaGame;

public interface ISceneScenarioFinish
{
    void Finish();
}
