namespace Quarn.Game.Coloring.Core.RLECompression;

/// <summary>One byte for each run: values from 0 to 3 in its high bits.</summary>
public sealed class RLELine64Reader : IRLELineReader
{
    public RLELine Read(BinaryReader reader)
    {
        byte line = reader.ReadByte();
        return new RLELine((byte)(line >> 6), (byte)(line & 63));
    }
}

public sealed class RLELine64Writer : IRLELineWriter
{
    private const int LineMax = 64;

    public int GetLineMax(byte value) => LineMax;

    public void Write(RLELine line, BinaryWriter writer) => writer.Write((byte)(line.Value << 6 | line.Offset));
}
