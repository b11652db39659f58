using Quarn.Core.Asyncs;

namespace Utils.Streaming;

public enum StreamingFormat { None, Png, Tga, Raw }

/// <summary>A folder of picture files beside the program.</summary>
public sealed class StreamingConfig : Asset
{
    [FromScene] private int _width = 512;
    [FromScene] private int _height = 512;
    [FromScene] private string _path = "";
    [FromScene] private StreamingFormat _format;

    public int width => _width;

    public int height => _height;

    public string path => _path;

    public StreamingFormat format => _format;

    public string ext => _format switch
    {
        StreamingFormat.None => "",
        StreamingFormat.Png => ".png",
        StreamingFormat.Tga => ".tga",
        StreamingFormat.Raw => ".raw",
        _ => throw new ArgumentOutOfRangeException(nameof(format), _format, null),
    };

    /// <summary>The file's bytes.</summary>
    public async Promise<byte[]> Load(string fileName)
    {
        var read = File.ReadAllBytesAsync(Path.Combine(Folders.Content, _path, fileName + ext));
        while (!read.IsCompleted)
            await Promise.Yield();
        return read.GetAwaiter().GetResult();
    }
}
