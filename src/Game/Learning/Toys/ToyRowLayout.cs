namespace RodIroze.Games.MixMixBox;

internal static class ToyRowLayout
{
    /// <summary>Places for things of these widths side by side, about the middle of their row.</summary>
    /// <param name="distance">From one thing to the next.</param>
    public static Vector3[] Places(IReadOnlyList<float> widths, float distance)
    {
        // The rows of all scenes are set up for this width, which is not quite the one from edge to edge.
        float fullWidth = widths.Sum() + distance * widths.Count - 1, edge = -fullWidth / 2;
        var places = new Vector3[widths.Count];
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = new Vector3(edge + widths[i] / 2, 0, 0);
            edge += widths[i] + distance;
        }
        return places;
    }
}
