namespace Quarn.Game.Coloring.Core.RLECompression;

/// <summary>One byte for each run, in which value 0 may be long and the others are short.</summary>
/// <param name="bpp">Bits for the other values.</param>
public sealed class RLEAdaptiveLineReader(int bpp) : IRLELineReader
{
    public RLELine Read(BinaryReader reader)
    {
        byte line = reader.ReadByte();
        return line < 0x80 ? new RLELine(0, line) : new RLELine((byte)(((line & 0x7F) >> 7 - bpp) + 1), (byte)(line & 0x7F >> bpp));
    }
}

public sealed class RLEAdaptiveLineWriter(int bpp) : IRLELineWriter
{
    private const int LineMax0 = 127;

    public int GetLineMax(byte value) => value == 0 ? LineMax0 : (1 << 7 - bpp) - 1;

    public void Write(RLELine line, BinaryWriter writer) =>
        writer.Write((byte)(line.Value == 0 ? line.Offset : 0x80 | line.Value - 1 << 7 - bpp | line.Offset));
}
