namespace Quarn.Bootstrap.Dialogs;

/// <summary>What is heard when a dialog comes and goes.</summary>
public class DialogSoundsContainer : Asset
{
    [FromScene] private Sound _popupAppear;
    [FromScene] private Sound _popupDisappear;

    public Sound PopupAppear => _popupAppear;

    public Sound PopupDisappear => _popupDisappear;
}
