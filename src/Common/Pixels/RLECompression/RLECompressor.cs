/*
 * Splits bytes into runs of one value and writes them through the given line writer, which limits
 * their length.
 */
namespace Quarn.Game.Coloring.Core.RLECompression;

public sealed class RLECompressor(IRLELineWriter lineWriter)
{
    private readonly List<RLELine> _lines = [];

    public void LoadBytes(ReadOnlySpan<byte> bytes)
    {
        _lines.Clear();
        for (int first = 0, end; first < bytes.Length; first = end)
        {
            byte value = bytes[first];
            int most = lineWriter.GetLineMax(value);
            for (end = first + 1; end < bytes.Length && end - first < most && bytes[end] == value;)
                end++;
            // Offset is the length less one: 65 equal bytes in RLE64 become Offset 63, then a
            // second line with 0.
            _lines.Add(new RLELine(value, (byte)(end - first - 1)));
        }
    }

    public void Write(BinaryWriter writer)
    {
        // RLEDecompressor reads this count to know how many lines follow.
        writer.Write(_lines.Count);
        foreach (var line in _lines)
            lineWriter.Write(line, writer);
    }

    public byte[] Compress()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        Write(writer);
        return stream.ToArray();
    }
}
