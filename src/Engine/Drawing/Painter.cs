using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Collects what one camera sees and draws neighbours that share texture and material with one call.</summary>
internal sealed unsafe class Painter
{
    private const int QuadsACall = 16384;
    /// <summary>What is tiny at first will grow: things pop up from nothing.</summary>
    public const float LeastStretch = 0.5f;

    private static Texture? s_white;

    private readonly uint _array, _buffer;
    private readonly List<(Sprite Sprite, float Scale)> _missing = [];
    private Vertex[] _corners = new Vertex[4096];
    private Run[] _runs = new Run[64];
    private int _cornerCount, _runCount;
    private Matrix4x4 _toClip;
    private Stencil _stencil;
    private List<Mask>? _masks;

    public Painter()
    {
        var gl = Gpu.Gl;
        _array = gl.GenVertexArray();
        gl.BindVertexArray(_array);
        _buffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        var indices = new ushort[QuadsACall * 6];
        for (int i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * 4 + "012023"[i % 6] - '0');
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
        Field(0, 3, VertexAttribPointerType.Float, false, 0);
        Field(1, 2, VertexAttribPointerType.Float, false, 12);
        Field(2, 4, VertexAttribPointerType.UnsignedByte, true, 20);

        void Field(uint index, int size, VertexAttribPointerType type, bool normalised, int offset)
        {
            gl.VertexAttribPointer(index, size, type, normalised, (uint)sizeof(Vertex), (void*)offset);
            gl.EnableVertexAttribArray(index);
        }
    }

    private static Texture White => s_white ??= OnePixel();

    public Camera Camera { get; private set; } = null!;

    /// <summary>Sprites without pixels were met: nothing is shown until they are made.</summary>
    public bool IsIncomplete => _missing.Count > 0;

    public void Begin(Camera camera)
    {
        Camera = camera;
        _toClip = camera.ToClip;
        _cornerCount = _runCount = 0;
        (_stencil, _masks) = (Stencil.None, null);
        _missing.Clear();
    }

    public void MakeMissing() => Pictures.Make(_missing);

    /// <summary>The sprite's pixels, or none while they have to be made.</summary>
    /// <param name="stretch">How much larger than written the sprite is shown.</param>
    public Slot? SlotOf(Sprite sprite, float stretch)
    {
        if (sprite.Slot is { Sheet: null } own)
            return own;
        float scale = Camera.PixelsPerUnit * MathF.Max(stretch, LeastStretch);
        if (sprite.Slot is { Name: not 0 } slot)
        {
            slot.Sheet!.LastUse = Pictures.SceneNumber;
            if (slot.Scale < scale * Pictures.Enough)
                Pictures.Redraw(sprite, scale);
            return slot;
        }
        _missing.Add((sprite, scale));
        return null;
    }

    /// <summary>How much a place enlarges.</summary>
    public static float Stretch(in Matrix4x4 place) =>
        MathF.Sqrt(MathF.Max(place.M11 * place.M11 + place.M12 * place.M12 + place.M13 * place.M13, place.M21 * place.M21 + place.M22 * place.M22 + place.M23 * place.M23));

    /// <summary>Room for quads of four corners each, counter-clockwise from the lower left.</summary>
    public Span<Vertex> Quads(int count, uint texture, Material? material, bool blends = true)
    {
        if (_runCount == 0 || !_runs[_runCount - 1].Takes(texture, material, blends, _stencil))
            Begin(new Run(texture, material, blends, _stencil, _cornerCount, null));
        int first = _cornerCount;
        _cornerCount += count * 4;
        if (_cornerCount > _corners.Length)
            Array.Resize(ref _corners, Math.Max(_cornerCount, _corners.Length * 2));
        _runs[_runCount - 1].End = _cornerCount;
        return _corners.AsSpan(first, count * 4);
    }

    public void Add(Model model) => Begin(new Run(0, null, true, _stencil, _cornerCount, model) { End = _cornerCount });

    /// <summary>What follows is seen only inside or only outside these masks. False when nothing of it is seen.</summary>
    public bool SetMasks(MaskMode mode, List<Mask> masks)
    {
        if (mode == MaskMode.None || masks.Count == 0)
        {
            _stencil = Stencil.None;
            return mode != MaskMode.Inside;
        }
        if (!ReferenceEquals(masks, _masks))
        {
            _masks = masks;
            _stencil = Stencil.WriteFirst;
            foreach (var mask in masks)
            {
                mask.Draw(this);
                _stencil = Stencil.Write;
            }
        }
        _stencil = mode == MaskMode.Inside ? Stencil.Inside : Stencil.Outside;
        return true;
    }

    /// <summary>A rectangle around the origin of `toWorld`.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void Fill(Span<Vertex> corners, in Matrix4x4 toWorld, in Rect place, in Rect uv, uint tint)
    {
        var right = new Vector3(toWorld.M11, toWorld.M12, toWorld.M13);
        var up = new Vector3(toWorld.M21, toWorld.M22, toWorld.M23);
        var low = new Vector3(toWorld.M41, toWorld.M42, toWorld.M43) + right * place.X + up * place.Y;
        right *= place.Width;
        up *= place.Height;
        corners[3] = new Vertex { At = low + up, Uv = new Vector2(uv.X, uv.Y + uv.Height), Tint = tint };
        corners[2] = new Vertex { At = low + right + up, Uv = new Vector2(uv.X + uv.Width, uv.Y + uv.Height), Tint = tint };
        corners[1] = new Vertex { At = low + right, Uv = new Vector2(uv.X + uv.Width, uv.Y), Tint = tint };
        corners[0] = new Vertex { At = low, Uv = new Vector2(uv.X, uv.Y), Tint = tint };
    }

    /// <summary>A colour with opacity on top, multiplied by both, as four bytes.</summary>
    public static uint Pack(in Color color, float opacity)
    {
        if (opacity == 1 && color == Color.White)
            return uint.MaxValue;
        float alpha = Math.Clamp(color.A * opacity, 0, 1);
        var parts = Vector128.Create(color.R, color.G, color.B, 1) * (alpha * 255) + Vector128.Create(0.5f);
        var whole = Vector128.ConvertToInt32(Vector128.Min(Vector128.Max(parts, Vector128<float>.Zero), Vector128.Create(255.9f)));
        return (uint)(whole[0] | whole[1] << 8 | whole[2] << 16 | whole[3] << 24);
    }

    /// <summary>Draws all that was collected.</summary>
    public void Finish()
    {
        var gl = Gpu.Gl;
        gl.BindVertexArray(_array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        if (_cornerCount > 0)
            fixed (Vertex* first = _corners)
                gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(_cornerCount * sizeof(Vertex)), first, BufferUsageARB.StreamDraw);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        var stencil = Stencil.None;
        bool blends = true;
        for (int i = 0; i < _runCount; i++)
        {
            ref var run = ref _runs[i];
            if (run.Stencil != stencil)
                SetStencil(gl, stencil = run.Stencil);
            if (run.Blends != blends)
            {
                blends = run.Blends;
                if (blends)
                    gl.Enable(EnableCap.Blend);
                else
                    gl.Disable(EnableCap.Blend);
            }
            if (run.Model != null)
            {
                run.Model.DrawMesh(this);
                gl.BindVertexArray(_array);
                continue;
            }
            Use(run.Material, run.Texture, Matrix4x4.Identity, Vector4.One);
            DrawQuads(gl, run.First, run.End);
        }
        if (stencil != Stencil.None)
            SetStencil(gl, Stencil.None);
    }

    /// <summary>Makes a material's shader, values and textures current.</summary>
    public void Use(Material? material, uint texture, in Matrix4x4 toWorld, Vector4 shade)
    {
        var gl = Gpu.Gl;
        var shader = Shader.Of(material?.Shader ?? Shader.Plain);
        shader.Use();
        fixed (Matrix4x4* clip = &_toClip, world = &toWorld)
        {
            gl.UniformMatrix4(shader.Place("toClip"), 1, false, (float*)clip);
            gl.UniformMatrix4(shader.Place("toWorld"), 1, false, (float*)world);
        }
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, texture == 0 ? White.Name : texture);
        gl.Uniform4(shader.Place("shade"), shade);
        Drawing.SetShared(shader);
        if (material is null)
            return;
        int unit = 0;
        foreach (var (name, value) in material.Values)
            Set(gl, shader.Place(name), name, value, ref unit);
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    public static void Set(GL gl, int place, string name, in Material.Value value, ref int unit)
    {
        if (place < 0)
            return;
        switch (value.Count)
        {
            case 0 when value.Texture != null:
                // The main texture stays in unit 0.
                int own = name == "_MainTex" ? 0 : ++unit;
                uint texture = value.Texture.Name;
                gl.ActiveTexture(TextureUnit.Texture0 + own);
                gl.BindTexture(TextureTarget.Texture2D, texture);
                gl.Uniform1(place, own);
                break;
            case 1:
                gl.Uniform1(place, value.Numbers.M11);
                break;
            case 4:
                gl.Uniform4(place, value.First);
                break;
            case 16:
                var matrix = value.Numbers;
                gl.UniformMatrix4(place, 1, false, (float*)&matrix);
                break;
        }
    }

    private static Texture OnePixel()
    {
        var white = new Texture(1, 1);
        white.Pixels.Fill(255);
        return white;
    }

    private void Begin(in Run run)
    {
        if (_runCount == _runs.Length)
            Array.Resize(ref _runs, _runCount * 2);
        _runs[_runCount++] = run;
    }

    private static void DrawQuads(GL gl, int first, int end)
    {
        for (; first < end; first += QuadsACall * 4)
        {
            int quads = Math.Min(QuadsACall, (end - first) / 4);
            gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)quads * 6, DrawElementsType.UnsignedShort, null, first);
            Gpu.Calls++;
        }
    }

    private static void SetStencil(GL gl, Stencil stencil)
    {
        bool writes = stencil is Stencil.Write or Stencil.WriteFirst;
        if (stencil == Stencil.None)
        {
            gl.Disable(EnableCap.StencilTest);
            gl.ColorMask(true, true, true, true);
            return;
        }
        if (stencil == Stencil.WriteFirst)
            gl.Clear(ClearBufferMask.StencilBufferBit);
        gl.Enable(EnableCap.StencilTest);
        gl.ColorMask(!writes, !writes, !writes, !writes);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, writes ? StencilOp.Replace : StencilOp.Keep);
        gl.StencilFunc(writes ? StencilFunction.Always : stencil == Stencil.Inside ? StencilFunction.Equal : StencilFunction.Notequal, 1, 0xff);
    }

    /// <summary>What a run does with the masks in the stencil buffer. WriteFirst begins a new set of masks.</summary>
    private enum Stencil { None, Inside, Outside, Write, WriteFirst }

    private struct Run(uint texture, Material? material, bool blends, Stencil stencil, int first, Model? model)
    {
        public readonly uint Texture = texture;
        public readonly Material? Material = material;
        public readonly bool Blends = blends;
        public readonly Stencil Stencil = stencil;
        public readonly int First = first;
        public readonly Model? Model = model;
        public int End;

        public readonly bool Takes(uint texture, Material? material, bool blends, Stencil stencil) =>
            Texture == texture && ReferenceEquals(Material, material) && Blends == blends && Stencil == stencil && stencil != Stencil.WriteFirst && Model == null;
    }
}
