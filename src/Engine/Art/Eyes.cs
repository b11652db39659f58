using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Takes the eyes out of an animal's face, so that they can blink on their own. The faces draw both as dark upright capsules,
/// mirrored about the picture's middle, in one shape with nose or mouth.
/// </summary>
internal static class Eyes
{
    private const int Dark = 230;

    /// <summary>Only the eyes, or the face without them.</summary>
    public static XElement Part(XElement picture, bool eyes)
    {
        var result = new XElement(picture);
        foreach (var shape in result.Descendants("path").ToList())
        {
            var contours = shape.Attribute("fill")?.Value is ['#', ..] fill && IsDark(SKColor.Parse(fill)) ? Contours(shape.Attribute("d")!.Value) : [];
            var found = contours.Where(contour => IsEye(contour.Bounds) && contours.Exists(other => IsMirrored(contour.Bounds, other.Bounds))).ToList();
            if (found.Count != 2)
            {
                if (eyes)
                    shape.Remove();
                continue;
            }
            shape.SetAttributeValue("d", string.Join(' ', (eyes ? found : contours.Except(found)).Select(contour => contour.ToSvgPathData())));
            if (!eyes)
                shape.SetAttributeValue("fill-rule", "evenodd");
        }
        return result;
    }

    private static bool IsDark(SKColor colour) => colour.Red + colour.Green + colour.Blue <= Dark;

    private static bool IsEye(SKRect box) => box.Width is > 0.8f and < 5.5f && box.Height >= box.Width * 0.95f && box.Height < 5.5f;

    private static bool IsMirrored(SKRect a, SKRect b) => IsEye(b) && MathF.Abs(a.MidX + b.MidX - PictureBook.Side) < 2
        && MathF.Abs(a.Width - b.Width) < 0.2f && MathF.Abs(a.MidY - b.MidY) < 0.3f && MathF.Abs(a.MidX - PictureBook.Side / 2) > 2;

    private static List<SKPath> Contours(string data)
    {
        using var path = SKPath.ParseSvgPathData(data);
        return [.. Contour.Of(path, closesAll: true).Select(contour => contour.ToPath())];
    }
}
