using System.Globalization;

namespace Engine;

/// <summary>A picture's name with its wishes: `fish?color=coral&amp;edge=1`.</summary>
/// <param name="Color">As #RRGGBB, the new main colour.</param>
/// <param name="Edge">Width of the white edge of things to touch; 1 fits a picture of two units.</param>
/// <param name="Shadow">Things with a white edge have one unless `shadow=0`.</param>
internal readonly record struct Variant(string Name, string? Color, float Edge, bool Shadow)
{
    public bool IsChanged => Color != null || Edge > 0 || Shadow;

    public static Variant Of(string text)
    {
        int mark = text.IndexOf('?');
        if (mark < 0)
            return new Variant(text, null, 0, false);
        string? color = null;
        float edge = 0;
        bool? shadow = null;
        foreach (string wish in text[(mark + 1)..].Split('&'))
        {
            string[] pair = wish.Split('=', 2);
            string value = pair[^1];
            switch (pair[0])
            {
                case "color":
                    var (r, g, b, _) = Engine.Color.Parse(value);
                    color = string.Create(CultureInfo.InvariantCulture, $"#{(int)(r * 255):x2}{(int)(g * 255):x2}{(int)(b * 255):x2}");
                    break;
                case "edge":
                    edge = Outline.Number(value);
                    break;
                case "shadow":
                    shadow = value is not ("0" or "false");
                    break;
                default:
                    throw new FormatException($"'{wish}' is no wish for a picture; there are color, edge and shadow");
            }
        }
        return new Variant(text[..mark], color, edge, shadow ?? edge > 0);
    }
}
