namespace CreativeGames.Games.Coloring;

/// <summary>Puts the stamps of a stroke along the finger's way, far from the scene, and lets a camera draw them into the painting.</summary>
public sealed class ToolController : Component
{
    private const int GrainSide = 256, TipSide = 128;

    [FromScene] private Camera _paintCamera;
    [FromScene] private int _stampsCount = 48;
    [FromScene] private float _spreadSpeed = 60;
    private readonly List<Picture> _spriteRenderers = [];
    private readonly Material _material = new("brush");
    private Sprite _tip;
    private ToolOptions _toolOptions = new();
    private Sprite _shape;
    private Color _color;
    private Vector2 _prevWorldPos, _way, _heading;
    private float _sinceLast, _spread, _reach;
    private int _placed;

    /// <summary>Paint runs on over its region.</summary>
    public bool IsSpreading => _spread > 0;

    /// <param name="size">Of the paper, in units.</param>
    public void Initialize(Vector2 size)
    {
        // It draws only when there is something new.
        _paintCamera.Enabled = false;
        _paintCamera.HalfHeight = size.Y / 2;
        // Its stamps have a layer of their own: it would go through the whole scene with each stroke.
        _paintCamera.Sees = 1 << Object.Layer;
        _reach = size.Length() * 2.4f;
        _tip = Tip();
        _material.Set("_Grain", Grain());
        for (int i = 0; i < _stampsCount; i++)
        {
            var stamp = new SceneObject("Print", Object) { Layer = Object.Layer }.Add<Picture>();
            stamp.Material = _material;
            _spriteRenderers.Add(stamp);
        }
    }

    /// <param name="clip">The region's number in the map.</param>
    public void BeginPaint(ToolOptions tool, PaintChoice choice, Texture colorMap, float clip, Texture painting, Vector2 place)
    {
        FinishSpread();
        (_toolOptions, _paintCamera.Target) = (tool, painting);
        _shape = choice.Stamp ?? tool.BrushSprite ?? _tip;
        _color = choice.Stamp != null ? Color.White : choice.Color with { A = tool.Alpha };
        _material.Set("_ColorMap", colorMap);
        _material.Set("_ClipPos", clip);
        _material.Set("_PatternTex", choice.Pattern?.Texture);
        if (choice.Pattern != null)
            choice.Pattern.Texture.Repeat = true;
        _material.Set("_Look", new Vector4(tool.Grain, tool.Soft, choice.Stamp == null ? 1 : 0, choice.Pattern?.Texture.Width ?? 0));
        (_prevWorldPos, _way, _heading, _sinceLast) = (place, Vector2.Zero, Vector2.Zero, 0);
        if (tool.Spreads)
            _spread = tool.Size;
        else
            Stamp(place, tool.Size);
        Draw();
    }

    /// <summary>From where the finger was to where it is now, in a curve that goes on as the last piece has ended: fast strokes have no corners.</summary>
    public void Paint(Vector2 place)
    {
        if (_toolOptions.Spreads)
            return;
        var way = place - _prevWorldPos;
        float length = way.Length();
        if (length > 0)
        {
            // It will turn on as it has turned just now: so fast circles are round.
            var heading = Vector2.Dot(_way, way) > 0 ? way * 1.5f - _way * (length / _way.Length() * 0.5f) : way;
            int steps = (int)MathF.Ceiling(length / _toolOptions.RepeatDist * 4);
            for (int i = 1; i <= steps; i++)
            {
                _sinceLast += length / steps;
                if (_sinceLast < _toolOptions.RepeatDist)
                    continue;
                _sinceLast = 0;
                Stamp(Curve(place, heading, length, i / (float)steps), _toolOptions.Size);
            }
            (_prevWorldPos, _way, _heading) = (place, way, heading);
        }
        else if (_toolOptions.Flows)
            Stamp(place, _toolOptions.Size);
        Draw();
    }

    /// <summary>Once a frame.</summary>
    public void Spread()
    {
        if (!IsSpreading)
            return;
        _spread += _spreadSpeed * Clock.Delta;
        Stamp(_prevWorldPos, MathF.Min(_spread, _reach));
        Draw();
        if (_spread >= _reach)
            _spread = 0;
    }

    /// <summary>The rest at once.</summary>
    public void FinishSpread()
    {
        if (!IsSpreading)
            return;
        Stamp(_prevWorldPos, _reach);
        Draw();
        _spread = 0;
    }

    private Vector2 Curve(Vector2 to, Vector2 heading, float length, float t)
    {
        // After a fast piece a short one would swing out.
        var start = _heading.Length() > length ? _heading * (length / _heading.Length()) : _heading;
        float t2 = t * t, t3 = t2 * t;
        return _prevWorldPos * (2 * t3 - 3 * t2 + 1) + start * (t3 - 2 * t2 + t) + to * (3 * t2 - 2 * t3) + heading * (t3 - t2);
    }

    private void Stamp(Vector2 place, float size)
    {
        if (_placed == _spriteRenderers.Count)
            Draw();
        var stamp = _spriteRenderers[_placed++];
        (stamp.Sprite, stamp.Color, stamp.Size) = (_shape, _color, _shape.Size * (size / MathF.Max(_shape.Size.X, _shape.Size.Y)));
        stamp.Object.LocalPosition = new Vector3(place, 0);
        stamp.Object.LocalAngles = new Vector3(0, 0, _toolOptions.Turns ? Dice.Float(0, 360) : 0);
    }

    private void Draw()
    {
        if (_placed == 0)
            return;
        for (int i = _placed; i < _spriteRenderers.Count; i++)
            _spriteRenderers[i].Sprite = null;
        _paintCamera.Draw();
        _placed = 0;
    }

    // A cone: shaders cut it where the edge shall be.
    private static Sprite Tip()
    {
        var texture = new Texture(TipSide, TipSide, PixelKind.Alpha);
        var pixels = texture.Pixels;
        for (int i = 0; i < pixels.Length; i++)
        {
            var place = new Vector2(i % TipSide + 0.5f, i / TipSide + 0.5f) / TipSide * 2 - Vector2.One;
            pixels[i] = (byte)(255 * MathF.Max(0, 1 - place.Length()));
        }
        return new Sprite(texture, new Rect(0, 0, TipSide, TipSide), new Vector2(0.5f), TipSide);
    }

    // Small hills and valleys without a seam.
    private static Texture Grain()
    {
        var random = new Random(1);
        float[] rough = new float[GrainSide * GrainSide];
        for (int i = 0; i < rough.Length; i++)
            rough[i] = random.NextSingle();
        var texture = new Texture(GrainSide, GrainSide, PixelKind.Alpha) { Repeat = true };
        var pixels = texture.Pixels;
        for (int i = 0; i < rough.Length; i++)
        {
            float sum = 0;
            for (int x = -1; x <= 1; x++)
                for (int y = -1; y <= 1; y++)
                    sum += rough[(i / GrainSide + y & GrainSide - 1) * GrainSide + (i + x & GrainSide - 1)];
            pixels[i] = (byte)Math.Clamp(255 * (sum / 9 * 2.4f - 0.7f), 0, 255);
        }
        return texture;
    }
}
