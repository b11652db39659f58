using Quarn.Core.Asyncs;

namespace QuarnPostProcess;

/// <summary>Keeps a picture of what the camera beside it sees and shows only that, as long as something lies before a scene full of things.</summary>
[Needs(typeof(Camera))]
public sealed class QuarnScreenShot : Component
{
    private Camera _camera;
    private Texture? _screenShot;
    private int _layersMask;

    /// <summary>A window that nobody sees draws nothing, and needs no picture either.</summary>
    [FromScene] private int _mostFrames = 5;

    /// <summary>Ends when the picture stands still.</summary>
    public async Promise SetScreenShotMode()
    {
        SetNormalMode();
        _camera.Drawn += OnDrawn;
        for (int frame = 0; frame < _mostFrames && _screenShot == null; frame++)
            await Timeline.SkipFrame();
        if (_screenShot != null)
            _camera.Sees = 0;
    }

    public void SetNormalMode()
    {
        _camera.Drawn -= OnDrawn;
        _camera.Sees = _layersMask;
        _screenShot = null;
    }

    protected override void OnCreated()
    {
        _camera = Object.Get<Camera>()!;
        _layersMask = _camera.Sees;
    }

    private void OnDrawn(Texture from, Texture to)
    {
        if (_screenShot == null)
            Drawing.Copy(from, _screenShot = new Texture(from.Width, from.Height, PixelKind.Target));
        Drawing.Copy(_screenShot, to);
    }
}
