using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;
using System.Xml.Linq;

namespace Engine;

/// <summary>The pictures of the package by name, each drawn on 32 x 32 units.</summary>
internal static class PictureBook
{
    public const float Side = 32;

    private static readonly WeakReference<byte[]> s_file = new(null!);
    private static readonly ConcurrentDictionary<string, XElement?> s_read = new();

    /// <summary>All of them, for who looks for a mistyped one.</summary>
    public static IEnumerable<string> Names => JsonDocument.Parse(Open()).RootElement.GetProperty("icons").EnumerateObject().Select(picture => picture.Name);

    public static bool Has(string name) => Find(name) != null;

    /// <summary>Its shapes, or none.</summary>
    public static XElement? Find(string name) => s_read.GetOrAdd(name, Read);

    // 9 MB that only loading needs: between scenes they may go.
    private static byte[] Open()
    {
        lock (s_file)
        {
            if (!s_file.TryGetTarget(out byte[]? file))
                s_file.SetTarget(file = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "art", "pictures.json")));
            return file;
        }
    }

    // Looking through the whole file takes 0.5 ms a picture; an index of all 3,000 would take 60 ms at every start.
    private static XElement? Read(string name)
    {
        byte[] file = Open();
        byte[] key = Encoding.UTF8.GetBytes($"\n\t\t\"{name}\": {{");
        int at = file.AsSpan().IndexOf(key);
        if (at < 0)
            return null;
        var reader = new Utf8JsonReader(file.AsSpan(at + key.Length - 1));
        while (reader.Read() && reader.CurrentDepth <= 1)
            if (reader.TokenType == JsonTokenType.PropertyName && reader.ValueTextEquals("body") && reader.Read())
                return XElement.Parse($"<g>{reader.GetString()}</g>");
        return null;
    }
}
