using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A mesh in the drawing context, sent again when it has changed.</summary>
internal sealed unsafe class MeshBuffer
{
    private readonly uint _array, _points, _triangles;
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
        foreach (var (index, size) in new[] { (0u, 3), (1u, 2), (2u, 4), (3u, 3), (4u, 2) })
        {
            gl.VertexAttribPointer(index, size, VertexAttribPointerType.Float, false, (uint)sizeof(Point), (void*)offset);
            gl.EnableVertexAttribArray(index);
            offset += size * sizeof(float);
        }
    }

    public void Draw(Mesh mesh)
    {
        var gl = Gpu.Gl;
        gl.BindVertexArray(_array);
        if (_version != mesh.Version)
        {
            _version = mesh.Version;
            Send(gl, mesh);
        }
        gl.DrawElements(PrimitiveType.Triangles, (uint)mesh.Triangles.Length, DrawElementsType.UnsignedInt, null);
        Gpu.Calls++;
    }

    private void Send(GL gl, Mesh mesh)
    {
        var points = new Point[mesh.Points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            var color = i < mesh.Colors.Length ? mesh.Colors[i] : Color.White;
            points[i] = new Point
            {
                At = mesh.Points[i],
                Uv = i < mesh.Uv.Length ? mesh.Uv[i] : default,
                Tint = new Vector4(color.R * color.A, color.G * color.A, color.B * color.A, color.A),
                Normal = i < mesh.Normals.Length ? mesh.Normals[i] : -Vector3.UnitZ,
                Uv2 = i < mesh.Uv2.Length ? mesh.Uv2[i] : default,
            };
        }
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _points);
        gl.BufferData<Point>(BufferTargetARB.ArrayBuffer, points, BufferUsageARB.DynamicDraw);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _triangles);
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.Triangles, BufferUsageARB.DynamicDraw);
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
