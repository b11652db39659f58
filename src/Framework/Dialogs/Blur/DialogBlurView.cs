namespace Quarn.Bootstrap.Dialogs;

/// <summary>Shows behind a dialog what the scene looked like when it opened, blurred. Without a camera nothing is shown.</summary>
public sealed class DialogBlurView : Component
{
    [FromScene] private Picture _image;

    protected override void OnCreated()
    {
        if (Camera.Main is not { } camera || Object.FindUp<Canvas>() is not { } canvas)
            return;
        // The dialogs themselves don't belong to it.
        float opacity = canvas.Object.Opacity;
        canvas.Object.Opacity = 0;
        _image.Sprite = SoftPicture.Of(camera);
        canvas.Object.Opacity = opacity;
    }
}
