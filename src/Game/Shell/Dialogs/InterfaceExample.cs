using Quarn.Bootstrap;
using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.Asyncs;
using Quarn.Core.CrossPromo;
using MetaGame.Dialogs;

namespace Utils.UI;

// Here the word alone would mean the namespace Utils.Timeline.
using Timeline = Quarn.Core.Asyncs.Timeline;

/// <summary>For developers: the parts of menus and every dialog in one scene. `Answer` shows what the last dialog has answered.</summary>
public sealed class InterfaceExample : Component
{
    [FromScene] private LayoutOkCancelDialog _question;
    [FromScene] private LayoutOkCancelDialog _note;
    [FromScene] private Messages _messages;
    [FromScene] private Text _answer;
    [FromScene] private float _loadingSeconds = 2;
    [Inject] private IBootstrapDialogService _dialogs;
    [Inject] private IParentalGateService _parentalGate;
    [Inject] private ICrossPromoService _crossPromoService;

    public string Answer => _answer.Value;

    public void Ask() => Object.Promise(AskAsync);

    public void Tell() => Object.Promise(TellAsync);

    public void ShowMessage() => Object.Promise(ShowMessageAsync);

    public void AskParents() => Object.Promise(AskParentsAsync);

    public void Load() => Object.Promise(LoadAsync);

    /// <summary>What tools/News serves, or another folder with news.</summary>
    public void ShowOffer() => Object.Promise(new CrossPromoScenario(_crossPromoService).RunCrossPromoScenario);

    public void ShowApps() => Object.Promise(_crossPromoService.ShowAppsWindowAsync);

    protected override void OnStarted() => _crossPromoService.Initialize();

    private async Promise AskAsync() => Show(await _question.ShowDialog(_messages.exitGame.Text!));

    private async Promise TellAsync() => Show(await _note.ShowDialog(_messages.rewardHint.Text!));

    private async Promise ShowMessageAsync()
    {
        var answer = await _dialogs.ShowMessage(new MessageDialogPayload(Terms.Text("Oops")!, _messages.feedbackError.Text!,
        [
            new ButtonPayload(Terms.Text("Again")!, ButtonType.Green, DialogResult.Ok),
            new ButtonPayload(Terms.Text("Cancel")!, ButtonType.Default, DialogResult.Cancel),
        ]));
        Show(answer);
    }

    private async Promise AskParentsAsync()
    {
        using var unlock = await _parentalGate.UnlockParental();
        Show(unlock.Result);
    }

    private async Promise LoadAsync()
    {
        using var loading = await _dialogs.ShowLoading().HeldBy(this);
        await Timeline.Delay(_loadingSeconds);
        Show(ParentalResult.None);
    }

    private void Show(object answer) => _answer.Value = answer.ToString()!;
}
