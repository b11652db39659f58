using MiniGames.Core;
using Quarn.Core.Asyncs;
using Utils.UI;
using Utils.UI.Dialogs;
using Utils.UI.Fade;

namespace MiniGames.UI;

/// <summary>A way out for games in which the home button of all games has no place.</summary>
public sealed class MiniGameHomeButton : Component
{
    [FromScene] private GameScenarioExecutor scenarioExecutor;
    [FromScene] private Button button;
    [Inject] private PauseFade _pauseFade;
    [Inject] private Messages _messages;
    [Inject] private DialogBox _dialogBox;

    protected override void OnCreated() => button.Click += () => Object.Promise(LoadHomeScene);

    private async Promise LoadHomeScene()
    {
        using (await _pauseFade.Lock().HeldBy(this))
        {
            if (await _dialogBox.ShowNoYes(_messages.exitGame.Text ?? "") == DialogBoxResult.Yes)
                scenarioExecutor.ExitScenario();
        }
    }
}
