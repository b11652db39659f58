using Quarn.Controls.Layout;

namespace Utils.Streaming;

public enum StreamingStatus { None, Loading, Loaded }

/// <summary>A picture that shows a placeholder until it comes into view. The manager above it loads what the placeholder's name says.</summary>
[Needs(typeof(LayoutRect))]
public sealed class StreamingUIImage : Component
{
    private LayoutRect _rectTransform;
    private Picture _image;
    private Sprite? _origin;

    public StreamingStatus status { get; set; }

    /// <summary>Also while the loaded picture is shown: its own name may have the ending of a language.</summary>
    public string fileName => _origin?.AssetName ?? "";

    public void ManualAwake()
    {
        (_rectTransform, _image) = (Object.Get<LayoutRect>()!, Object.Get<Picture>()!);
        _origin = _image.Sprite;
    }

    public bool IsVisible(Camera camera) => Object.IsActive && _rectTransform.CountCornersVisibleFrom(camera) > 0;

    public void SetImage(Sprite? sprite) => _image.Sprite = sprite;

    public void SetOriginImage() => _image.Sprite = _origin;
}

public static class RectTransformExtensions
{
    private static readonly Vector2[] s_corners = [Vector2.Zero, Vector2.UnitX, Vector2.UnitY, Vector2.One];

    /// <summary>How many of its four corners the camera's picture shows.</summary>
    public static int CountCornersVisibleFrom(this ILayoutRect rectTransform, Camera camera)
    {
        var info = rectTransform.GetRectInfo();
        int count = 0;
        foreach (var corner in s_corners)
            if (camera.ToScreen(info.GetWorldAlignPoint(corner)) is var place && place.X >= 0 && place.X < Screen.Width && place.Y >= 0 && place.Y < Screen.Height)
                count++;
        return count;
    }
}
