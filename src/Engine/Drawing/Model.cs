/*
 * Places a mesh in the world and hands it to the painter, which later draws it through Buffer.
 * Models that share a mesh also share its MeshBuffer.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Shows a mesh.</summary>
public class Model : Drawable
{
    /// <summary>
    /// Weak keys: an entry doesn't keep its mesh alive, and a dropped buffer frees its OpenGL names
    /// when finalized.
    /// </summary>
    private static readonly ConditionalWeakTable<Mesh, MeshBuffer> s_buffers = [];

    private Mesh? _mesh;
    private bool _isOwn;

    public Mesh Mesh
    {
        get => _mesh ??= new Mesh();
        set => (_mesh, _isOwn) = (value, false);
    }

    /// <summary>Its own copy from the first read on.</summary>
    public Mesh OwnMesh
    {
        get
        {
            // Copying first keeps changes away from other models with the same mesh. Setting Mesh
            // ends the ownership, so the next read copies again.
            if (!_isOwn)
                (_mesh, _isOwn) = (Mesh.Copy(), true);
            return Mesh;
        }
    }

    public override Bounds Bounds
    {
        get
        {
            var (center, half) = (Mesh.Bounds.Center, Mesh.Bounds.Size / 2);
            ref readonly var place = ref Object.ToWorld;
            var bounds = new Bounds(Vector3.Transform(center - half, place), Vector3.Zero);
            // Each bit picks a side of one axis: corner 5 gives (1, -1, 1). Corner 0 is already
            // the starting point.
            for (int corner = 1; corner < 8; corner++)
                bounds = bounds.With(Vector3.Transform(center + half * new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1), place));
            return bounds;
        }
    }

    internal static void Forget() => s_buffers.Clear();

    internal MeshBuffer Buffer => s_buffers.GetValue(Mesh, static _ => new MeshBuffer());

    internal override Rect Extent => new(Mesh.Bounds.Min.X, Mesh.Bounds.Min.Y, Mesh.Bounds.Size.X, Mesh.Bounds.Size.Y);

    internal override void Draw(Painter painter)
    {
        // Reads the field, since the property would create an empty mesh.
        if (_mesh is { Triangles.Length: > 0 } && Color.A * Object.Shown > 0)
            painter.Add(this);
    }
}
