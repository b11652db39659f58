namespace Quarn.Game.Coloring.Core.RLECompression;

/// <summary>A byte that stands there many times.</summary>
/// <param name="Offset">One less than how many times.</param>
public readonly record struct RLELine(byte Value, byte Offset);

public interface IRLELineReader
{
    RLELine Read(BinaryReader reader);
}

public interface IRLELineWriter
{
    /// <summary>The longest run of this value that has room in a line.</summary>
    int GetLineMax(byte value);

    void Write(RLELine line, BinaryWriter writer);
}
