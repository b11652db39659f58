namespace Engine;

/// <summary>The values of one target over the time of a clip.</summary>
internal abstract class Track
{
    public abstract float Length { get; }
}
