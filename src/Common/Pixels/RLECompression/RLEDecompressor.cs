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

    public byte[] Decompress()
    {
        byte[] bytes = new byte[_lines.Sum(line => line.Offset + 1)];
        int at = 0;
        foreach (var line in _lines)
        {
            bytes.AsSpan(at, line.Offset + 1).Fill(line.Value);
            at += line.Offset + 1;
        }
        return bytes;
    }
}
