namespace Quarn.Bootstrap.Dialogs;

/// <summary>Shows the scene blurred behind a dialog. Without a camera nothing is shown.</summary>
public sealed class DialogBlurView : Component
{
    [FromScene] private Picture _image;
    [Inject] private BootstrapCaptureScreen _captureScreen;

    protected override void OnCreated() => _image.Sprite = _captureScreen.Take();

    protected override void OnLateFrame()
    {
        if (Drawing.IsSeen)
            _image.Sprite = _captureScreen.Take();
    }
}
