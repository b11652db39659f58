namespace Engine;

/// <summary>A line through points: a path on a map, a beam of light.</summary>
public class Line : Ribbon
{
    public Vector3[] Points { get; set; } = [];

    /// <summary>The points don't move with its object.</summary>
    public bool InWorld { get; set; }

    private protected override int Count => Points.Length;

    private protected override Vector3 At(int point) => InWorld ? Points[point] : Vector3.Transform(Points[point], Object.ToWorld);
}
