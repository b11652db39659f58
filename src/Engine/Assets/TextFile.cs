using System.Text;

namespace Engine;

/// <summary>A file of any kind, as it stands.</summary>
public class TextFile : Asset
{
    private string? _text;

    // Its name is that of the file, ending included.
    static TextFile() => Assets.Reader<TextFile>((name, folder) =>
        Assets.File(name, folder, "") is { } file ? new TextFile(File.ReadAllBytes(file)) : null);

    internal TextFile(byte[] bytes) => Bytes = bytes;

    public byte[] Bytes { get; }

    public string Text
    {
        get
        {
            if (_text == null)
            {
                using var reader = new StreamReader(new MemoryStream(Bytes), Encoding.UTF8);
                _text = reader.ReadToEnd();
            }
            return _text;
        }
    }
}
