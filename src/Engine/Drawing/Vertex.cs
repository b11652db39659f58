using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner as the drawing context takes it. The tint is multiplied by its opacity.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Vertex
{
    public Vector3 At;
    public Vector2 Uv;
    public uint Tint;
}
