namespace Quarn.Game.Coloring.Core.RLECompression;

public sealed class RLEDecompressor(IRLELineReader lineReader)
{
    private readonly List<RLELine> _lines = [];

    /// <summary>The number of runs comes first.</summary>
    public void Read(BinaryReader reader)
    {
        for (int left = reader.ReadInt32(); left > 0; left--)
            _lines.Add(lineReader.Read(reader));
    }

    /// <summary>Of all runs together, in bytes.</summary>
    public int Length => _lines.Sum(line => line.Offset + 1);

    public byte[] Decompress()
    {
        byte[] bytes = new byte[Length];
        Decompress(bytes);
        return bytes;
    }

    /// <param name="bytes">As many as Length says.</param>
    public void Decompress(Span<byte> bytes)
    {
        foreach (var line in _lines)
        {
            bytes[..(line.Offset + 1)].Fill(line.Value);
            bytes = bytes[(line.Offset + 1)..];
        }
    }
}
