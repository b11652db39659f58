using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>What rays, fingers and other bodies meet. It belongs to the nearest body above it; without one it stands still. Without a size it covers the drawing beside it.</summary>
public class Collider : Component
{
    private const float UsualDepth = 0.6f, Thinnest = 0.002f;

    private HashSet<Collider>? _ignored;
    private (Vector3 Position, Quaternion Rotation) _pose;

    public Shape Shape { get; set => Change(ref field, value); }

    public Vector3 Center { get; set => Change(ref field, value); }

    /// <summary>Of a capsule the longer one of width and height counts. Its depth also thickens flat meshes.</summary>
    public Vector3 Size { get; set => Change(ref field, value); }

    public float Radius { get; set => Change(ref field, value); }

    /// <summary>For a hull, which spans its points like a skin, and for a mesh, which keeps its hollows.</summary>
    public Mesh? Mesh { get; set => Change(ref field, value); }

    /// <summary>Notices others but lets them through.</summary>
    public bool Trigger { get; set => Change(ref field, value); }

    /// <summary>Holds what comes from above and lets all else through, like a table in a flat room, before which things also stand.</summary>
    public bool OneWay { get; set; }

    public float Friction { get; set => Change(ref field, value); } = 0.5f;

    /// <summary>0 to 1: the share of speed that comes back.</summary>
    public float Bounce { get; set => Change(ref field, value); }

    /// <summary>In the world, turned to its axes.</summary>
    public Bounds Bounds
    {
        get
        {
            Solids.Settle();
            if (Forms.Count == 0)
                return new Bounds(Object.Position, Vector3.Zero);
            var box = Forms[0].WorldBoundingBox;
            foreach (var form in Forms)
                box = JBoundingBox.CreateMerged(box, form.WorldBoundingBox);
            return new Bounds((Vector3)box.Center, (Vector3)(box.Max - box.Min));
        }
    }

    public Body? Body
    {
        get
        {
            Solids.Settle();
            return Solid?.Body;
        }
    }

    /// <summary>The thing whose pose it follows.</summary>
    internal Solid? Solid { get; set; }

    internal List<Form> Forms { get; } = [];

    /// <summary>Somebody listens for what touches it.</summary>
    internal bool IsHeard { get; set; }

    /// <summary>These two pass through each other from now on.</summary>
    public void Ignore(Collider other, bool ignore = true)
    {
        if (ignore == Ignores(other))
            return;
        if (ignore)
        {
            (_ignored ??= []).Add(other);
            (other._ignored ??= []).Add(this);
            Solid?.Forget(other);
        }
        else
        {
            _ignored!.Remove(other);
            other._ignored!.Remove(this);
        }
        Solid?.Wake();
        other.Solid?.Wake();
    }

    public bool Ignores(Collider other) => _ignored != null && _ignored.Contains(other);

    internal override void Enter() => Solids.Add(this);

    internal override void Leave() => Solids.Remove(this);

    internal bool HasMoved((Vector3 Position, Quaternion Rotation) pose) =>
        Vector3.DistanceSquared(pose.Position, _pose.Position) > 1e-6f || MathF.Abs(Quaternion.Dot(pose.Rotation, _pose.Rotation)) < 1 - 1e-5f;

    /// <summary>Makes its shapes for a thing on which it stands like this.</summary>
    internal void Build((Vector3 Position, Quaternion Rotation) pose)
    {
        _pose = pose;
        Forms.Clear();
        var (position, rotation) = pose;
        var scale = Object.Scale;
        var size = SizeOf(out var center);
        var turn = (JMatrix)JMatrix.CreateFromQuaternion(rotation);
        center = position + Vector3.Transform(center * scale, rotation);
        scale = Vector3.Max(Vector3.Abs(scale), new Vector3(Thinnest));
        if (Shape is Shape.Hull or Shape.Mesh && Mesh != null)
        {
            foreach (var points in MeshParts.Of(Mesh, Shape == Shape.Mesh, size.Z > 0 ? size.Z : UsualDepth))
                Forms.Add(new Form(this, new PointCloudShape(points.Select(point => (JVector)(point * scale))), center, turn));
            return;
        }
        size = Vector3.Max(size * scale, new Vector3(Thinnest));
        float radius = Radius > 0 ? Radius * MathF.Max(scale.X, scale.Y) : MathF.Min(size.X, size.Y) / 2;
        if (Shape == Shape.Capsule && size.X > size.Y)
            turn = JMatrix.Multiply(turn, JMatrix.CreateRotationZ(MathF.PI / 2));
        RigidBodyShape shape = Shape switch
        {
            Shape.Ball => new SphereShape(MathF.Max(radius, Thinnest)),
            Shape.Capsule => new CapsuleShape(MathF.Max(radius, Thinnest), MathF.Max(MathF.Max(size.X, size.Y) - 2 * radius, Thinnest)),
            _ => new BoxShape((JVector)size),
        };
        Forms.Add(new Form(this, shape, center, turn));
    }

    private Vector3 SizeOf(out Vector3 center)
    {
        center = Center;
        if (Size != Vector3.Zero || Shape is Shape.Hull or Shape.Mesh)
            return Size;
        if (Radius > 0)
            return new Vector3(Radius * 2);
        if (Object.Get<Drawable>() is not { } drawing)
            return Vector3.One;
        var covered = drawing.Extent;
        center += new Vector3(covered.Center, 0);
        return new Vector3(covered.Width, covered.Height, UsualDepth);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Solid?.Stale();
    }
}
