namespace Engine;

/// <summary>Flies on by itself. Its pose is that of its object: write either, both tell it at once.</summary>
public class Body : Component
{
    private const float Fall = 9.81f;

    private Vector3 _push;

    /// <summary>Units a second.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>The axis about which it turns, as long as the turn in radians a second.</summary>
    public Vector3 Spin { get; set; }

    public float Mass { get; set; } = 1;

    /// <summary>The share of speed that is lost in a second.</summary>
    public float Drag { get; set; }

    /// <summary>The same for its spin.</summary>
    public float SpinDrag { get; set; } = 0.05f;

    /// <summary>Only moved by whoever holds it.</summary>
    public bool Kinematic { get; set; }

    public bool Gravity { get; set; } = true;

    public Axes Frozen { get; set; }

    /// <summary>For the next step. Called in every step, it works like a steady force.</summary>
    /// <param name="perMass">Heavy ones are pushed as fast as light ones.</param>
    public void Push(Vector3 force, bool perMass = false) => _push += perMass ? force : force / Mass;

    protected override void OnStep()
    {
        var push = _push + (Gravity ? new Vector3(0, -Fall, 0) : Vector3.Zero);
        _push = Vector3.Zero;
        if (Kinematic)
            return;
        Velocity = Free((Velocity + push * Clock.Step) * MathF.Max(0, 1 - Drag * Clock.Step), Axes.MoveX);
        Spin = Free(Spin * MathF.Max(0, 1 - SpinDrag * Clock.Step), Axes.TurnX);
        if (Velocity != Vector3.Zero)
            Object.Position += Velocity * Clock.Step;
        float speed = Spin.Length();
        if (speed > 0)
            Object.Rotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Spin / speed, speed * Clock.Step) * Object.Rotation);
    }

    // Without the parts along frozen axes, of which `x` is the first.
    private Vector3 Free(Vector3 motion, Axes x) =>
        new(Frozen.HasFlag(x) ? 0 : motion.X, Frozen.HasFlag((Axes)((int)x << 1)) ? 0 : motion.Y, Frozen.HasFlag((Axes)((int)x << 2)) ? 0 : motion.Z);
}
