/*
 * Keeps one mesh's corners and indices in OpenGL buffers and draws its parts from there. The
 * constructor records the layout in a vertex array, Draw fills the buffers through Send whenever
 * the mesh's version differs from the one last sent, and the finalizer gives the names back. Send
 * packs through one array shared by all instances, so two threads must not draw at once.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A mesh in the drawing context, sent again when it has changed.</summary>
internal sealed unsafe class MeshBuffer
{
    // Shared, so that a mesh that changes in every frame leaves no garbage.
    private static Point[] s_points = [];

    private readonly uint _array, _points, _triangles;
    private readonly int _context = Gpu.Context;
    private int _version = -1;

    public MeshBuffer()
    {
        var gl = Gpu.Gl;
        _array = gl.GenVertexArray();
        _points = gl.GenBuffer();
        _triangles = gl.GenBuffer();
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _points);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _triangles);
        int offset = 0;
        // Pairs of attribute location and number of floats, in the order of Point's fields. The
        // offsets come out as 0, 12, 20, 36 and 48, with 56 bytes a corner, so a change to Point
        // must be made here too.
        foreach (var (index, size) in new[] { (0u, 3), (1u, 2), (2u, 4), (3u, 3), (4u, 2) })
        {
            gl.VertexAttribPointer(index, size, VertexAttribPointerType.Float, false, (uint)sizeof(Point), (void*)offset);
            gl.EnableVertexAttribArray(index);
            offset += size * sizeof(float);
        }
    }

    ~MeshBuffer()
    {
        // Copied to locals so that the deferred action doesn't capture this object, which is being
        // finalized. The finalizer's thread has no drawing context of its own, hence the detour
        // through Gpu.Leave.
        var (array, points, triangles) = (_array, _points, _triangles);
        Gpu.Leave(_context, gl =>
        {
            gl.DeleteVertexArray(array);
            gl.DeleteBuffer(points);
            gl.DeleteBuffer(triangles);
        });
    }

    public void Draw(Mesh mesh, int part)
    {
        var gl = Gpu.Gl;
        gl.BindVertexArray(_array);
        if (_version != mesh.Version)
        {
            _version = mesh.Version;
            Send(gl, mesh);
        }
        // Parts holds where each part starts in Triangles. With starts 0 and 6 and 15 indices,
        // part 0 draws 0 to 5 and part 1 draws 6 to 14. Without parts, part 0 is the whole mesh.
        int first = part == 0 ? 0 : mesh.Parts[part], end = part + 1 < mesh.Parts.Length ? mesh.Parts[part + 1] : mesh.Triangles.Length;
        gl.DrawElements(PrimitiveType.Triangles, (uint)(end - first), DrawElementsType.UnsignedInt, (void*)(first * sizeof(int)));
        Gpu.Calls++;
    }

    private void Send(GL gl, Mesh mesh)
    {
        int count = mesh.Points.Length;
        if (s_points.Length < count)
            s_points = new Point[Math.Max(count, 2 * s_points.Length)];
        for (int i = 0; i < count; i++)
        {
            // Lists shorter than Points are filled up: white, zero coordinates, a normal towards
            // -Z. Tint is multiplied by its opacity, as the painter's blending expects.
            var color = i < mesh.Colors.Length ? mesh.Colors[i] : Color.White;
            s_points[i] = new Point
            {
                At = mesh.Points[i],
                Uv = i < mesh.Uv.Length ? mesh.Uv[i] : default,
                Tint = new Vector4(color.R * color.A, color.G * color.A, color.B * color.A, color.A),
                Normal = i < mesh.Normals.Length ? mesh.Normals[i] : -Vector3.UnitZ,
                Uv2 = i < mesh.Uv2.Length ? mesh.Uv2[i] : default,
            };
        }
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _points);
        // The shared array may be longer and end in another mesh's corners, so the span stops at
        // count.
        gl.BufferData<Point>(BufferTargetARB.ArrayBuffer, s_points.AsSpan(0, count), BufferUsageARB.DynamicDraw);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _triangles);
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.Triangles.AsSpan(), BufferUsageARB.DynamicDraw);
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Point
    {
        public Vector3 At;
        public Vector2 Uv;
        public Vector4 Tint;
        public Vector3 Normal;
        public Vector2 Uv2;
    }
}
