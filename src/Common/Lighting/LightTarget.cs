namespace Utils.Lighting;

/// <summary>Something that lamps shine on.</summary>
public sealed class LightTarget : Component
{
    [FromScene] public int lightLayer;
    [FromScene] private Drawable _drawing;

    public Bounds bounds { get; private set; }

    public Vector3 position { get; private set; }

    /// <summary>The lamps that reach it in this frame, the greatest weight first.</summary>
    public List<LightSource> sources { get; } = [];

    public void Invalidate()
    {
        (position, bounds) = (Object.Position, _drawing.Bounds);
        sources.Clear();
    }

    public void SortLights()
    {
        foreach (var source in sources)
            source.weight = source.intensity * Vector3.DistanceSquared(position, source.position);
        sources.Sort(static (x, y) => y.weight.CompareTo(x.weight));
    }
}
