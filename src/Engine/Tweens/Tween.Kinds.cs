/*
 * Makes the tweens for single values, objects and colours. Plain changes become a Glide, which
 * carries up to four numbers in a Vector4; arcs, turns, paths and swings become a Motion with
 * callbacks. Start values are read in the begin step, not when the tween is made. Punch and Shake
 * go through Offset, which adds only the difference since the last step, so their curves must end
 * at zero.
 */
namespace Engine;

// What can glide.
public partial class Tween
{
    /// <summary>
    /// The target is the object the setter is bound to. A lambda that captures locals is bound to a
    /// closure instead, which leaves the target null.
    /// </summary>
    public static Tween Float(Func<float> get, Action<float> set, float to, float seconds) =>
        new Glide(set.Target as EngineObject, () => new Vector4(get()), value => set(value.X), new Vector4(to), seconds);

    public static Tween Vector(Func<Vector3> get, Action<Vector3> set, Vector3 to, float seconds) =>
        Vector(set.Target as EngineObject, get, set, to, seconds);

    public static Tween Move(SceneObject it, Vector3 to, float seconds, bool local = false) => local
        ? Vector(it, () => it.LocalPosition, value => it.LocalPosition = value, to, seconds)
        : Vector(it, () => it.Position, value => it.Position = value, to, seconds);

    public static Tween Scale(SceneObject it, Vector3 to, float seconds) =>
        Vector(it, () => it.LocalScale, value => it.LocalScale = value, to, seconds);

    public static Tween Tint(IColored it, Color to, float seconds) =>
        new Glide(it, () => ToVector(it.Color), value => it.Color = new Color(value.X, value.Y, value.Z, value.W), ToVector(to), seconds);

    /// <summary>
    /// The colour is read anew at each step, so changes made to it meanwhile are kept; Tint writes
    /// all four parts from its own start.
    /// </summary>
    public static Tween Fade(IColored it, float to, float seconds) =>
        new Glide(it, () => new Vector4(it.Color.A), value => it.Color = it.Color.With(value.X), new Vector4(to), seconds);

    /// <summary>In one or more arcs, each as high as told above the straight way.</summary>
    public static Tween Jump(SceneObject it, Vector3 to, float height, float seconds, int jumps = 1, bool local = false)
    {
        Vector3 from = default;
        return new Motion(it, seconds, Ease.Linear, () => from = local ? it.LocalPosition : it.Position, t =>
        {
            // With 2 jumps, t = 0.25 gives jump 0.5 and the full height, since 4 * 0.5 * 0.5 = 1;
            // t = 0.5 is back on the straight way.
            float jump = t >= 1 ? 1 : t * jumps % 1;
            var place = Vector3.Lerp(from, to, t) + Vector3.UnitY * (4 * height * jump * (1 - jump));
            if (local)
                it.LocalPosition = place;
            else
                it.Position = place;
        });
    }

    /// <summary>Not the shortest way: through all the degrees, also more than a full turn.</summary>
    public static Tween Turn(SceneObject it, Vector3 degrees, float seconds, bool local = false, bool shortest = true)
    {
        var turn = Quaternion.Identity;
        Vector3 angles = default;
        return new Motion(it, seconds, Ease.Default, () =>
        {
            turn = local ? it.LocalRotation : it.Rotation;
            angles = Calc.ToAngles(turn);
        }, t =>
        {
            // Blending rotations loses whole turns, as a quaternion doesn't hold them. Blending
            // angles keeps them: from 0 to 720 degrees, t = 0.25 stands at 180.
            var now = shortest ? Calc.Blend(turn, Calc.FromAngles(degrees), t)
                : Calc.FromAngles(Vector3.Lerp(angles, degrees, t));
            if (local)
                it.LocalRotation = now;
            else
                it.Rotation = now;
        });
    }

    /// <summary>A smooth way through the points at an even pace. `turn`: looks ahead.</summary>
    public static Tween Path(SceneObject it, Vector3[] points, float seconds, bool turn = false)
    {
        SmoothPath way = null!;
        // The object's place at the beginning is the first corner, so it doesn't leap to
        // points[0]. With no points it stays where it is.
        return new Motion(it, seconds, Ease.Default, () => way = new SmoothPath([it.Position, .. points]), t =>
        {
            it.Position = way.At(t);
            // Without a direction, as on a path of one point, the object keeps its facing.
            if (turn && way.Ahead(t) is var ahead && ahead != Vector3.Zero)
                it.Forward = ahead;
        });
    }

    /// <summary>Swings out by `by` and comes to rest. `swings`: there or back, a second. `elasticity`: how far it swings to the other side.</summary>
    public static Tween Punch(SceneObject it, Pose what, Vector3 by, float seconds, int swings = 10, float elasticity = 1)
    {
        int count = Swings(swings, seconds);
        return new Motion(it, seconds, Ease.Linear, null, new Offset(it, what, t =>
        {
            if (t >= 1)
                return Vector3.Zero;
            int swing = (int)(t * count);
            // With count 4 and elasticity 1, t = 0.375 is the middle of swing 1: reach is 0.75 *
            // -1 and the sine 1, so it stands at -0.75 of `by`.
            float reach = (1 - (float)swing / count) * (swing % 2 == 0 ? 1 : -elasticity);
            return by * (reach * MathF.Sin(MathF.PI * (t * count - swing)));
        }).Show);
    }

    /// <summary>Trembles to all sides. `wildness`: degrees by which a swing may miss the way straight back.</summary>
    public static Tween Shake(SceneObject it, Pose what, Vector3 by, float seconds, int swings = 10, float wildness = 90, bool fade = true)
    {
        int count = Swings(swings, seconds);
        var ends = new Vector3[count + 1];
        return new Motion(it, seconds, Ease.Linear, () =>
        {
            float angle = Dice.Float(0, 360);
            // The last end stays zero: at rest.
            for (int i = 1; i < count; i++, angle += 180 + Dice.Float(-wildness, wildness))
            {
                var (sine, cosine) = MathF.SinCos(angle * MathF.PI / 180);
                ends[i] = by * new Vector3(cosine, sine, Dice.Float(-1, 1)) * (fade ? 1 - (float)i / count : 1);
            }
        }, new Offset(it, what, t =>
        {
            // At t = 1 the swing would be count, and the end after it outside the array. Held at
            // count - 1, the share becomes 1 and gives the last end.
            int swing = Math.Min((int)(t * count), count - 1);
            return Vector3.Lerp(ends[swing], ends[swing + 1], Ease.Smooth.At(t * count - swing));
        }).Show);
    }

    /// <summary>
    /// The fourth number is 0 at both ends and dropped by the setter.
    /// </summary>
    private static Glide Vector(EngineObject? target, Func<Vector3> get, Action<Vector3> set, Vector3 to, float seconds) =>
        new(target, () => new Vector4(get(), 0), value => set(new Vector3(value.X, value.Y, value.Z)), new Vector4(to, 0), seconds);

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>
    /// At least 1, because Punch divides by the count and Shake needs one swing to index. 10 a
    /// second for 0.5 seconds make 5.
    /// </summary>
    private static int Swings(int aSecond, float seconds) => Math.Max(1, (int)MathF.Round(aSecond * seconds));
}
