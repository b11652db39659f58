using Quarn.Bootstrap.Dialogs.Common;

namespace Quarn.Core.CrossPromo;

public sealed class CrossPromoAppTile : Component
{
    [FromScene] private CrossPromoImage _image;
    [FromScene] private CrossPromoAppTitle _title;
    [FromScene] private DialogButton _button;

    public event Action? Click;

    public void SetApp(string appId)
    {
        _image.SetApp(appId);
        _title.SetApp(appId);
    }

    protected override void OnCreated() => _button.Click += () => Click?.Invoke();
}
