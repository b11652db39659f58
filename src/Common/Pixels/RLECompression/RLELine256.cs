/*
 * Writes a run as its value and then its Offset, and reads them back in that order.
 */
namespace Quarn.Game.Coloring.Core.RLECompression;

/// <summary>Two bytes for each run: any value.</summary>
public sealed class RLELine256Reader : IRLELineReader
{
    public RLELine Read(BinaryReader reader) => new(reader.ReadByte(), reader.ReadByte());
}

public sealed class RLELine256Writer : IRLELineWriter
{
    /// <summary>
    /// The longest run thus gets Offset 254.
    /// </summary>
    private const int LineMax = 255;

    public int GetLineMax(byte value) => LineMax;

    public void Write(RLELine line, BinaryWriter writer)
    {
        writer.Write(line.Value);
        writer.Write(line.Offset);
    }
}
