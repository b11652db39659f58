namespace Engine;

public record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public readonly Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>False for a plane behind the origin, yet with its (negative) distance.</summary>
    public readonly bool Hits(in Plane plane, out float distance)
    {
        float slope = Vector3.Dot(Direction, plane.Normal), height = Plane.DotCoordinate(plane, Origin);
        distance = MathF.Abs(slope) < 1e-6f ? 0 : -height / slope;
        return distance > 0;
    }
}
