using Quarn.Core;

namespace MetaGame.MiniGames;

/// <summary>A praise scene: one of its characters, chosen by chance, is there.</summary>
public sealed class EduGamePraiseScenario : Component, ISceneScenarioInit<VoidType>
{
    [FromScene] private List<SceneObject> _characters = [];

    public void Init(VoidType args)
    {
        if (_characters.Count > 0)
            _characters[Dice.Int(0, _characters.Count)].Active = true;
    }
}
