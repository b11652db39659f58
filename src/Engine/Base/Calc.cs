namespace Engine;

/// <summary>What System.Numerics lacks. Angles are degrees: about z, then x, then y.</summary>
public static class Calc
{
    private const float Degrees = 180 / MathF.PI;

    public static float Mix(float a, float b, float t) => a + (b - a) * t;

    /// <summary>Length 1, or zero for a vector that is next to nothing.</summary>
    public static Vector3 Normal(Vector3 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : Vector3.Zero;
    }

    public static bool Same(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;

    public static Quaternion FromAngles(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y / Degrees, degrees.X / Degrees, degrees.Z / Degrees);

    public static Vector3 ToAngles(Quaternion turn)
    {
        var (x, y, z, w) = (turn.X, turn.Y, turn.Z, turn.W);
        float sine = 2 * (w * x - y * z);
        // Looking straight up or down, z and y turn about the same axis: all goes to y.
        var angles = MathF.Abs(sine) > 0.99999f
            ? new Vector3(MathF.CopySign(MathF.PI / 2, sine), MathF.Atan2(2 * (w * y - x * z), 1 - 2 * (y * y + z * z)), 0)
            : new Vector3(MathF.Asin(sine), MathF.Atan2(2 * (x * z + w * y), 1 - 2 * (x * x + y * y)), MathF.Atan2(2 * (x * y + w * z), 1 - 2 * (x * x + z * z)));
        return new Vector3(Round(angles.X), Round(angles.Y), Round(angles.Z));

        static float Round(float angle) => (angle * Degrees % 360 + 360) % 360;
    }

    /// <summary>Turns z to `forward` and y as near to `up` as can be.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        var z = Normal(forward);
        if (z == Vector3.Zero)
            return Quaternion.Identity;
        var x = Normal(Vector3.Cross(up, z));
        if (x == Vector3.Zero)
            return Between(Vector3.UnitZ, z);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        from = Normal(from);
        to = Normal(to);
        float cosine = Vector3.Dot(from, to);
        if (cosine > -0.99999f)
            return Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + cosine));
        var side = Normal(Vector3.Cross(MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY, from));
        return Quaternion.CreateFromAxisAngle(side, MathF.PI);
    }

    public static Quaternion Blend(Quaternion a, Quaternion b, float t) => Quaternion.Slerp(a, b, t);

    /// <summary>What a way to -1..1 leaves inside: the left, right, bottom, top, near and far plane, whose normals point inwards.</summary>
    public static void Frustum(in Matrix4x4 m, Span<Plane> planes)
    {
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        ReadOnlySpan<Vector4> sides = [w + x, w - x, w + y, w - y, w + z, w - z];
        for (int i = 0; i < sides.Length; i++)
            planes[i] = Plane.Normalize(new Plane(sides[i]));
    }

    /// <summary>Whether any of the box may stand inside all planes, whose normals point inwards.</summary>
    public static bool Sees(ReadOnlySpan<Plane> frustum, in Bounds box)
    {
        var half = box.Size / 2;
        foreach (var plane in frustum)
            if (Plane.DotCoordinate(plane, box.Center) + Vector3.Dot(Vector3.Abs(plane.Normal), half) < 0)
                return false;
        return true;
    }
}
