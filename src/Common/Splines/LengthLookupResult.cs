namespace QuarnGeometry.Core;

/// <summary>The vertices before and after a length, and its share of the way between them.</summary>
public readonly record struct LengthLookupResult(int Min, int Max, float U)
{
    /// <summary>Lengths rise from vertex to vertex.</summary>
    internal static LengthLookupResult Find(IReadOnlyList<float> lengths, float len, int min, int max)
    {
        while (max - min >= 2)
        {
            int middle = (min + max) / 2;
            if (len < lengths[middle])
                max = middle;
            else
                min = middle;
        }
        float edge = lengths[max] - lengths[min];
        return new LengthLookupResult(min, max, edge > 0 ? (len - lengths[min]) / edge : 0);
    }
}
