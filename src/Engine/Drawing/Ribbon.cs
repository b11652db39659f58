namespace Engine;

/// <summary>
/// A band along points that always shows its full width to the camera, with round ends and corners and smooth edges.
/// The texture of its material repeats along it.
/// </summary>
public abstract class Ribbon : Drawable
{
    /// <summary>Of a round end or corner.</summary>
    private const float Step = MathF.PI / 10;

    // Cuts across it, from side to side: the middle is solid, and beside it a pixel fades out.
    private static Corner[] s_last = new Corner[4], s_next = new Corner[4];

    /// <summary>In units of the world.</summary>
    public float Width { get; set; } = 0.2f;

    /// <summary>Shares of the width that it has at its first and at its last point.</summary>
    public Vector2 Ends { get; set; } = Vector2.One;

    /// <summary>The colour from its first point to its last, on top of its own.</summary>
    public Gradient? Fade { get; set; }

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Count > 0 ? At(0) : Object.Position, Vector3.Zero);
            for (int i = 1; i < Count; i++)
                bounds = bounds.With(At(i));
            return bounds with { Size = bounds.Size + new Vector3(Width) };
        }
    }

    private protected abstract int Count { get; }

    /// <summary>The point's place in the world.</summary>
    private protected abstract Vector3 At(int point);

    internal override void Draw(Painter painter)
    {
        float length = 0;
        for (int i = 1; i < Count; i++)
            length += Vector3.Distance(At(i - 1), At(i));
        if (length < 1e-4f || Width <= 0 || Color.A * Object.Shown <= 0)
            return;
        float tile = TileLength();
        var (here, before) = (At(0), Vector3.Zero);
        float gone = 0;
        for (int i = 1; i <= Count; i++)
        {
            bool isLast = i == Count;
            var after = isLast ? before : Calc.Normal(At(i) - here);
            // Two points in one place.
            if (after == Vector3.Zero)
                continue;
            float share = gone / length, half = Width / 2 * Calc.Mix(Ends.X, Ends.Y, share);
            var (tint, uv) = (TintAt(share), new Vector2(gone / tile, share));
            if (gone == 0)
                AddEnd(-MathF.PI / 2, 0);
            else if (!isLast)
                AddCorner();
            if (isLast)
            {
                AddEnd(0, MathF.PI / 2);
                return;
            }
            gone += Vector3.Distance(here, At(i));
            (here, before) = (At(i), after);

            void AddEnd(float from, float to)
            {
                for (float angle = from; angle < to + 0.01f; angle += Step)
                {
                    var (sin, cos) = MathF.SinCos(angle);
                    Cut(painter, here + after * sin * half, after, cos * half, tint, uv, isFirst: angle == -MathF.PI / 2);
                }
            }

            // The cuts turn from the old direction to the new one.
            void AddCorner()
            {
                float cosine = Vector3.Dot(before, after), whole = MathF.Acos(Math.Clamp(cosine, -1, 1));
                var aside = Calc.Normal(after - before * cosine);
                if (aside == Vector3.Zero)
                    aside = Calc.Normal(Vector3.Cross(before, painter.Camera.Forward));
                for (int steps = (int)(whole / Step) + 1, step = 0; step <= steps; step++)
                {
                    var (sin, cos) = MathF.SinCos(whole * step / steps);
                    Cut(painter, here, before * cos + aside * sin, half, tint, uv, isFirst: false);
                }
            }
        }
    }

    // The texture keeps its shape.
    private float TileLength()
    {
        if (UsedMaterial?.Get<Texture>("_MainTex") is not { } texture)
            return Width;
        if (!texture.Repeat)
            texture.Repeat = true;
        return Width * texture.Width / texture.Height;
    }

    private uint TintAt(float share)
    {
        if (Fade == null)
            return Tint;
        var (r, g, b, a) = Fade.At(share);
        return Painter.Pack(new Color(Color.R * r, Color.G * g, Color.B * b, Color.A * a), Object.Shown);
    }

    // Goes on from the last cut to this one.
    private void Cut(Painter painter, Vector3 at, Vector3 along, float half, uint tint, Vector2 uv, bool isFirst)
    {
        var camera = painter.Camera;
        var side = Calc.Normal(Vector3.Cross(along, camera.Flat ? camera.Forward : at - camera.Object.Position));
        float pixel = 1 / camera.PixelsPerUnitAt(at), inner = MathF.Max(0, half - pixel / 2), outer = half + pixel / 2;
        Span<float> places = [-outer, -inner, inner, outer];
        for (int i = 0; i < 4; i++)
        {
            float across = places[i] / outer / 2 + 0.5f;
            s_next[i] = new Corner(at + side * places[i], i is 0 or 3 ? 0 : tint, new Vector2(uv.X, across), new Vector2(uv.Y, across));
        }
        for (int i = 0; i < 3 && !isFirst; i++)
            painter.Add(UsedMaterial, s_last[i], s_next[i], s_next[i + 1], s_last[i + 1]);
        (s_last, s_next) = (s_next, s_last);
    }
}
