using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Dialogs;
using Utils.UI.Dialogs;

namespace StartScene;

/// <summary>The offer on the title screen. It answers true when a grown-up wants to see the game's page; for a child it stays.</summary>
public sealed class PromoDialog : DialogBehaviour<bool, VoidType>
{
    [FromScene] private Button _exitButton;
    [FromScene] private Button _linkButton;
    [Inject] private ParentalBox _parentalBox;

    protected override void OnCreated()
    {
        _exitButton.Click += () => Complete(false);
        _linkButton.Click += () => Object.Promise(FollowAsync);
    }

    private async Promise FollowAsync()
    {
        if (await _parentalBox.ShowDialog() == ParentalResult.Success)
            Complete(true);
    }
}
