using System.Text;

namespace Engine;

/// <summary>A file of any kind, as it stands.</summary>
public class TextFile : Asset
{
    private string? _text;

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
