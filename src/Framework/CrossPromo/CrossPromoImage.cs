using Quarn.Bootstrap.Dialogs;
using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Shows a picture of one of our programs as soon as it is there.</summary>
public sealed class CrossPromoImage : Component
{
    [FromScene] private CrossPromoImageType _imageType;
    [FromScene] private Picture _image;
    [FromScene] private SceneObject _loading;
    [FromScene] private SceneObject _error;
    // Gets the same picture blurred.
    [FromScene] private Picture? _background;
    [Inject] private CrossPromoLoadService _loadService;
    private string? _appId;

    public void SetApp(string appId)
    {
        if (appId == _appId)
            return;
        _appId = appId;
        Object.Promise(LoadAsync, appId);
    }

    private async Promise LoadAsync(string appId)
    {
        Show(null);
        _loading.Active = true;
        _error.Active = false;
        var sprite = await _loadService.LoadImage(_imageType, appId);
        _loading.Active = false;
        _error.Active = sprite == null;
        Show(sprite);
    }

    private void Show(Sprite? sprite)
    {
        _image.Sprite = sprite;
        if (_background != null)
            _background.Sprite = sprite == null ? null : SoftPicture.Of(sprite.Texture);
    }
}
