using Zuraverov.Common;

namespace GamesStartScene;

/// <summary>The house of a mini game with a scene and rules of its own.</summary>
[Needs(typeof(RunGameAction))]
public sealed class MenuGameLegacy : MenuButton
{
    [FromScene] private RunGameAction _runGameAction;

    public string GameId => _runGameAction.GameId;

    protected override void Tap()
    {
        PlayTap();
        _runGameAction.Apply();
    }
}
