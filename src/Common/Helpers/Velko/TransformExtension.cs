namespace Velko;

/// <summary>Sets the parts of a place that are given and leaves the others: `it.SetPosition(y: 3)`.</summary>
public static class TransformExtension
{
    public static void SetPosition(this SceneObject it, float x = float.NaN, float y = float.NaN, float z = float.NaN) =>
        it.Position = With(it.Position, x, y, z);

    public static void SetLocalPosition(this SceneObject it, float x = float.NaN, float y = float.NaN, float z = float.NaN) =>
        it.LocalPosition = With(it.LocalPosition, x, y, z);

    /// <summary>Degrees.</summary>
    public static void SetEulerAngles(this SceneObject it, float x = float.NaN, float y = float.NaN, float z = float.NaN) =>
        it.Angles = With(it.Angles, x, y, z);

    public static void SetScale(this SceneObject it, float x = float.NaN, float y = float.NaN, float z = float.NaN) =>
        it.LocalScale = With(it.LocalScale, x, y, z);

    public static void SetScale(this SceneObject it, float scale) => it.LocalScale = new Vector3(scale);

    public static void SetAnchoredPosition(this Frame frame, float x = float.NaN, float y = float.NaN) =>
        frame.Offset = With(frame.Offset, x, y, float.NaN);

    public static void SetAnchoredPosition3D(this Frame frame, float x = float.NaN, float y = float.NaN, float z = float.NaN) =>
        frame.Offset = With(frame.Offset, x, y, z);

    private static Vector3 With(Vector3 old, float x, float y, float z) =>
        new(float.IsNaN(x) ? old.X : x, float.IsNaN(y) ? old.Y : y, float.IsNaN(z) ? old.Z : z);
}
