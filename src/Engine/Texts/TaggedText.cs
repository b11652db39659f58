using System.Text;

namespace Engine;

/// <summary>A text without its tags, and the colour that each character got from them.</summary>
internal readonly record struct TaggedText(string Plain, Color?[] Colors)
{
    private const string Open = "<color=", Close = "</color>";

    public static TaggedText Of(string text)
    {
        var plain = new StringBuilder();
        var colors = new List<Color?>();
        var outer = new Stack<Color?>();
        Color? color = null;
        for (int i = 0; i < text.Length; i++)
        {
            int end;
            if (string.CompareOrdinal(text, i, Open, 0, Open.Length) == 0 && (end = text.IndexOf('>', i)) > 0)
            {
                outer.Push(color);
                color = Color.Parse(text[(i + Open.Length)..end].Trim('"'));
                i = end;
            }
            else if (outer.Count > 0 && string.CompareOrdinal(text, i, Close, 0, Close.Length) == 0)
            {
                color = outer.Pop();
                i += Close.Length - 1;
            }
            else
            {
                plain.Append(text[i]);
                colors.Add(color);
            }
        }
        return new TaggedText(plain.ToString(), [.. colors]);
    }
}
