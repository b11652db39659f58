namespace Engine;

/// <summary>Many small copies of one sprite that fly, turn, fade and vanish.</summary>
public class Particles : Drawable, IShowsSprite
{
    private readonly List<Particle> _particles = [];
    private float _time, _due;
    private bool _isEmitting, _isPaused, _isBurstDue = true;

    /// <summary>Playing, or still showing some.</summary>
    public bool IsPlaying => !_isPaused && (_isEmitting || _particles.Count > 0);

    /// <summary>Goes on while time stands still.</summary>
    public bool Unscaled { get; set; }

    public Sprite? Sprite { get; set; }

    /// <summary>Begins with its object.</summary>
    public bool PlayAtStart { get; set; } = true;

    /// <summary>New ones a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>At once at the start.</summary>
    public int Burst { get; set; }

    /// <summary>Seconds until the start.</summary>
    public float Delay { get; set; }

    /// <summary>Seconds in which new ones come; 0: for ever.</summary>
    public float Seconds { get; set; }

    /// <summary>Seconds that each one lives, from and to.</summary>
    public Vector2 Life { get; set; } = new(1, 1);

    /// <summary>Units a second, from and to.</summary>
    public Vector2 Speed { get; set; } = new(1, 2);

    /// <summary>As a share of the sprite's own size, from and to.</summary>
    public Vector2 Size { get; set; } = new(0.5f, 1);

    /// <summary>The size at the end of life, as a share of that at the start.</summary>
    public float Grow { get; set; } = 1;

    /// <summary>Degrees to both sides of the object's up; 180: to all sides.</summary>
    public float Spread { get; set; } = 180;

    /// <summary>Turns at the start, in degrees, from and to.</summary>
    public Vector2 Turn { get; set; }

    /// <summary>Degrees a second, from and to.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>Units a second² downwards.</summary>
    public float Gravity { get; set; }

    /// <summary>The share of speed that is lost in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Where they come from: a box around the object.</summary>
    public Vector2 Source { get; set; }

    /// <summary>They come from all over its surface instead.</summary>
    public Mesh? Form { get; set; }

    /// <summary>Each one takes one of these; none: white.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>The colour along its life, on top of the others.</summary>
    public Gradient? Fade { get; set; }

    /// <summary>They stay where they are when their object moves.</summary>
    public bool InWorld { get; set; } = true;

    float IShowsSprite.ShownScale => Pictures.ShownScale(Object, Size.Y * MathF.Max(1, Grow));

    public void Play()
    {
        foreach (var system in Object.FindAll<Particles>(inactive: true))
            system.Begin();
    }

    public void Pause()
    {
        foreach (var system in Object.FindAll<Particles>(inactive: true))
            system._isPaused = true;
    }

    /// <summary>No new ones come; with `clear` the old ones vanish too.</summary>
    public void Stop(bool clear = false)
    {
        foreach (var system in Object.FindAll<Particles>(inactive: true))
        {
            system._isEmitting = false;
            if (clear)
                system._particles.Clear();
        }
    }

    /// <summary>One more, at a place in the world.</summary>
    /// <param name="width">For each unit of height, as a share of the sprite's own.</param>
    /// <param name="turn">Degrees; none: as the others.</param>
    public void Emit(Vector3 at, Vector3 speed, float size, Color color, float seconds, float width = 1, float? turn = null)
    {
        _isPaused = false;
        if (!InWorld)
            (at, speed) = (Vector3.Transform(at, Object.ToLocal), Vector3.TransformNormal(speed, Object.ToLocal));
        Add(at, speed, size, color, seconds, width, turn);
    }

    internal override Rect Extent
    {
        get
        {
            if (_particles.Count == 0)
                return default;
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (var particle in _particles)
            {
                var at = InWorld ? Vector3.Transform(particle.At, Object.ToLocal) : particle.At;
                min = Vector2.Min(min, new Vector2(at.X, at.Y));
                max = Vector2.Max(max, new Vector2(at.X, at.Y));
            }
            return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        }
    }

    /// <summary>They go on, and nobody sees them.</summary>
    public bool Hidden { get; set; }

    internal override void Enter()
    {
        if (PlayAtStart)
            Begin();
    }

    internal override void Leave() => _particles.Clear();

    protected override void OnLateFrame()
    {
        if (_isPaused)
            return;
        float seconds = Unscaled ? Clock.RealDelta : Clock.Delta;
        Move(seconds);
        if (!_isEmitting)
            return;
        _time += seconds;
        if (_time < Delay)
            return;
        if (_isBurstDue)
            for (int i = 0; i < Burst; i++)
                Emit();
        _isBurstDue = false;
        for (_due += seconds * Rate; _due >= 1; _due--)
            Emit();
        if (Seconds > 0 && _time >= Delay + Seconds)
            _isEmitting = false;
    }

    internal override void Draw(Painter painter)
    {
        if (Hidden || Sprite == null || _particles.Count == 0)
            return;
        ref readonly var own = ref Object.ToWorld;
        float scale = Painter.Stretch(own);
        if (painter.SlotOf(Sprite, own, Size.Y) is not { } slot)
            return;
        var material = UsedMaterial;
        painter.Whole = Sprite.Body;
        foreach (var particle in _particles)
        {
            float age = particle.Age / particle.Life;
            var color = particle.Color;
            if (Fade != null)
            {
                var fade = Fade.At(age);
                color = new Color(color.R * fade.R, color.G * fade.G, color.B * fade.B, color.A * fade.A);
            }
            color = new Color(color.R * Color.R, color.G * Color.G, color.B * Color.B, color.A * Color.A);
            float size = particle.Size * Calc.Mix(1, Grow, age) * (InWorld ? scale : 1);
            var (sin, cos) = MathF.SinCos(particle.Turn);
            var place = new Matrix4x4(cos * size * particle.Width, sin * size * particle.Width, 0, 0, -sin * size, cos * size, 0, 0, 0, 0, 1, 0, particle.At.X, particle.At.Y, particle.At.Z, 1);
            if (!InWorld)
                place *= own;
            foreach (ref readonly var part in slot.PartsAt(place))
                painter.Add(slot.Name, material, place, part.Place, part.Uv, Painter.Pack(color, Object.Shown));
        }
    }

    private void Begin()
    {
        if (!_isPaused)
            (_time, _due, _isBurstDue) = (0, 0, true);
        (_isEmitting, _isPaused) = (true, false);
    }

    private void Emit()
    {
        var at = Form is { Triangles.Length: > 0 } ? PickOn(Form) : new Vector3(Dice.Float(-0.5f, 0.5f) * Source.X, Dice.Float(-0.5f, 0.5f) * Source.Y, 0);
        var (sin, cos) = MathF.SinCos(Dice.Float(-Spread, Spread) * MathF.PI / 180);
        var speed = new Vector3(sin, cos, 0) * Pick(Speed);
        if (InWorld)
            (at, speed) = (Vector3.Transform(at, Object.ToWorld), Vector3.TransformNormal(speed, Object.ToWorld));
        Add(at, speed, Pick(Size), Colors.Length > 0 ? Colors[Dice.Int(0, Colors.Length)] : Color.White, Pick(Life));
    }

    private void Add(Vector3 at, Vector3 speed, float size, Color color, float seconds, float width = 1, float? turn = null) =>
        _particles.Add(new Particle(at, speed, size, width, color, seconds, 0, (turn ?? Pick(Turn)) * MathF.PI / 180, Pick(Spin) * MathF.PI / 180));

    private void Move(float seconds)
    {
        float keep = MathF.Pow(1 - Math.Clamp(Drag, 0, 1), seconds);
        int alive = 0;
        for (int i = 0; i < _particles.Count; i++)
        {
            var particle = _particles[i];
            if (particle.Age + seconds >= particle.Life)
                continue;
            var speed = (particle.Speed - new Vector3(0, Gravity * seconds, 0)) * keep;
            _particles[alive++] = particle with { At = particle.At + speed * seconds, Speed = speed, Age = particle.Age + seconds, Turn = particle.Turn + particle.Spin * seconds };
        }
        _particles.RemoveRange(alive, _particles.Count - alive);
    }

    // Large triangles get as many more as they are larger.
    private static Vector3 PickOn(Mesh form)
    {
        var (start, first, second, all) = (Vector3.Zero, Vector3.Zero, Vector3.Zero, 0f);
        for (int i = 0; i < form.Triangles.Length; i += 3)
        {
            var corner = form.Points[form.Triangles[i]];
            Vector3 one = form.Points[form.Triangles[i + 1]] - corner, other = form.Points[form.Triangles[i + 2]] - corner;
            float area = Vector3.Cross(one, other).Length();
            all += area;
            if (Dice.Float(0, all) <= area)
                (start, first, second) = (corner, one, other);
        }
        var (a, b) = (Dice.Float(0, 1), Dice.Float(0, 1));
        return a + b <= 1 ? start + a * first + b * second : start + (1 - a) * first + (1 - b) * second;
    }

    private static float Pick(Vector2 range) => range.X == range.Y ? range.X : Dice.Float(range.X, range.Y);

    private readonly record struct Particle(Vector3 At, Vector3 Speed, float Size, float Width, Color Color, float Life, float Age, float Turn, float Spin);
}
