namespace Quarn.Game.Coloring.Core;

/// <summary>Lets the picture beside it show the file of a palette image.</summary>
public sealed class RLESprite : Component
{
    private const float PixelsPerUnit = 100;

    [FromScene] private TextFile? _rleTexture;
    /// <summary>Only its shape counts: the picture may give it any colour.</summary>
    [FromScene] private bool _replaceWhiteColor;

    public void SetRLETexture(TextFile? file)
    {
        _rleTexture = file;
        LoadImage();
    }

    protected override void OnCreated() => LoadImage();

    private void LoadImage()
    {
        var picture = Object.Get<Picture>()!;
        picture.Sprite = null;
        if (_rleTexture == null)
            return;
        var image = new RGBAPaletteImage(_rleTexture.Bytes);
        if (_replaceWhiteColor)
            image.ReplacePalette(new RGBAColor(Color.White));
        picture.Sprite = new Sprite(image.ToTexture(), new Rect(0, 0, image.Width, image.Height), new Vector2(0.5f), PixelsPerUnit / image.DownSample);
    }
}
