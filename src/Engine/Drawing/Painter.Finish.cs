/*
 * Turns the collected runs into OpenGL calls. Finish sends the corners once, then walks the runs
 * in order, switching between the target and the mask texture and drawing each run as quads or as
 * a model; Use sets shader, matrices and textures before each draw. Show uses the same path to lay
 * a single texture over a target. The white and mask textures are shared by all painters.
 */
using Silk.NET.OpenGL;

namespace Engine;

// Gives to the drawing context what was collected.
internal sealed unsafe partial class Painter
{
    /// <summary>
    /// Four corners each make 65536, so the highest index is 65535, the largest a ushort holds.
    /// </summary>
    private const int QuadsACall = 16384;
    /// <summary>
    /// Other textures count upwards from unit 0, so a masked draw needs them to stay below this
    /// one.
    /// </summary>
    private const int MasksUnit = 7;
    private const string MainTexture = "_MainTex";

    private static Texture? s_white, s_masks;

    private readonly uint _array, _buffer, _acrossBuffer;
    private Matrix4x4 _toClip;
    private string? _shader;

    public Painter()
    {
        var gl = Gpu.Gl;
        _array = gl.GenVertexArray();
        gl.BindVertexArray(_array);
        _buffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        var indices = new ushort[QuadsACall * 6];
        // Two triangles for each quad: quad 1 gets 4, 5, 6 and 4, 6, 7. The pattern is the same
        // for every batch, so it is sent once and shifted by a base corner when drawn.
        for (int i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * 4 + "012023"[i % 6] - '0');
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
        Field(0, 3, VertexAttribPointerType.Float, false, 0);
        Field(1, 2, VertexAttribPointerType.Float, false, 12);
        Field(2, 4, VertexAttribPointerType.UnsignedByte, true, 20);
        _acrossBuffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _acrossBuffer);
        // The pointer remembers the buffer bound at this moment, so _acrossBuffer has to be bound
        // first. Whether the attribute is read is decided in SendCorners.
        gl.VertexAttribPointer(4, 2, VertexAttribPointerType.Float, false, 0, null);
        // All pictures face the viewer.
        gl.VertexAttrib3(3, 0f, 0f, -1f);

        void Field(uint index, int size, VertexAttribPointerType type, bool normalised, int offset)
        {
            gl.VertexAttribPointer(index, size, type, normalised, (uint)sizeof(Vertex), (void*)offset);
            gl.EnableVertexAttribArray(index);
        }
    }

    /// <summary>Where the picture is drawn again; none: everywhere.</summary>
    public PixelBox? Only { get; set; }

    /// <summary>Draws all into the window or a texture.</summary>
    /// <param name="shader">Instead of those of all materials.</param>
    public void Finish(Texture? target, string? shader = null)
    {
        _shader = shader;
        var gl = Gpu.Gl;
        gl.BindVertexArray(_array);
        // The changed parts of a picture are drawn one after the other.
        if (!_isSent)
            SendCorners(gl);
        _isSent = true;
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        bool blends = true, writesMasks = false;
        for (int i = 0; i < _runCount; i++)
        {
            ref var run = ref _runs[i];
            if (Only is { } only && !Touches(i, only))
                continue;
            // Write and Begin go to the mask texture, everything else to the target. Binding
            // happens only when that changes: None, Begin, Write, Inside binds the masks at the
            // second run and the target at the fourth.
            if (run.Cover >= Cover.Write != writesMasks)
            {
                writesMasks = !writesMasks;
                Gpu.Bind(writesMasks ? MasksOf(target) : target);
            }
            // Begin has no corners of its own; it empties the masks for the set that follows. A
            // scissor box limits this clearing as well.
            if (run.Cover == Cover.Begin)
            {
                gl.ClearColor(0, 0, 0, 0);
                gl.Clear(ClearBufferMask.ColorBufferBit);
                continue;
            }
            if (run.Blends != blends)
            {
                blends = run.Blends;
                if (blends)
                    gl.Enable(EnableCap.Blend);
                else
                    gl.Disable(EnableCap.Blend);
            }
            // A run ends where the next one starts. Models take up no corners, so the run after a
            // model starts at the same corner as the model.
            if (run.Model is not null)
                DrawModel(gl, run);
            else
                DrawQuads(gl, run, i + 1 < _runCount ? _runs[i + 1].First : _cornerCount);
        }
        gl.Enable(EnableCap.Blend);
    }

    /// <summary>Lays a whole texture over the window or another texture, or puts it in place of what is there.</summary>
    public void Show(Texture layer, Texture? target, Material? material = null, bool blends = true)
    {
        (_cornerCount, _runCount, _hasAcross, _isSent, _cover, _toClip) = (0, 0, false, false, Cover.None, Matrix4x4.Identity);
        // Whatever this painter had collected is dropped. With an identity matrix the rectangle
        // from -1 to 1 fills the target, and Whole must be set before Add, which derives the
        // places across from it.
        uint name = layer.Name;
        Gpu.Bind(target);
        Whole = new Rect(-1, -1, 2, 2);
        Add(name, material, Matrix4x4.Identity, Whole, new Rect(0, 0, 1, 1), uint.MaxValue, blends);
        Finish(target);
    }

    public static void Set(GL gl, int place, string name, in Material.Value value, ref int unit)
    {
        // OpenGL gives a negative place for a uniform the shader doesn't use.
        if (place < 0)
            return;
        // Count tells the kind: 0 is a texture, 1 a number, 4 a vector, 16 a matrix. Without a
        // texture, 0 sets nothing.
        switch (value.Count)
        {
            case 0 when value.Texture is not null:
                // The main texture stays in unit 0.
                int own = name == MainTexture ? 0 : ++unit;
                gl.ActiveTexture(TextureUnit.Texture0 + own);
                // Asked for here, since new pixels are sent through the present unit.
                gl.BindTexture(TextureTarget.Texture2D, value.Texture.Name);
                gl.Uniform1(place, own);
                break;
            case 1:
                gl.Uniform1(place, value.Numbers.M11);
                break;
            case 4:
                gl.Uniform4(place, value.First);
                break;
            case 16:
                // A local copy has a fixed address, which the reference passed in lacks.
                var matrix = value.Numbers;
                gl.UniformMatrix4(place, 1, false, (float*)&matrix);
                break;
        }
    }

    private void SendCorners(GL gl)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        // The size is rounded up to blocks of 4096 corners, at most the array's length: 5000
        // corners send 8192. The surplus is not drawn.
        if (_cornerCount > 0)
            fixed (Vertex* first = _corners)
                // In steps: for each new size the drawing context would look for new memory.
                gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(Math.Min(_corners.Length, (_cornerCount | 4095) + 1) * sizeof(Vertex)), first, BufferUsageARB.StreamDraw);
        if (!_hasAcross)
        {
            gl.DisableVertexAttribArray(4);
            return;
        }
        // More may have come after the last that has a place of its own.
        if (_across.Length < _cornerCount)
            Array.Resize(ref _across, _corners.Length);
        gl.EnableVertexAttribArray(4);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _acrossBuffer);
        gl.BufferData<Vector2>(BufferTargetARB.ArrayBuffer, _across.AsSpan(0, _cornerCount), BufferUsageARB.StreamDraw);
    }

    private void DrawQuads(GL gl, in Run run, int end)
    {
        // Corners are already in world space and carry their own tint, hence the identity matrix
        // and neutral shade.
        Use(gl, run.Material, run.Texture, Matrix4x4.Identity, Vector4.One, run.Cover);
        // 20000 quads take two calls, of 16384 and 3616; the second adds 65536 to its base corner.
        for (int first = run.First; first < end; first += QuadsACall * 4)
        {
            int quads = Math.Min(QuadsACall, (end - first) / 4);
            gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)quads * 6, DrawElementsType.UnsignedShort, null, first);
            Gpu.Calls++;
        }
    }

    private void DrawModel(GL gl, in Run run)
    {
        var model = run.Model!;
        // Colour and opacity go in as one uniform, so fading a model doesn't send its mesh again.
        float alpha = model.Color.A * model.Object.Shown;
        var shade = new Vector4(model.Color.R * alpha, model.Color.G * alpha, model.Color.B * alpha, alpha);
        // A mesh without parts is still drawn once.
        for (int part = 0; part < Math.Max(1, model.Mesh.Parts.Length); part++)
        {
            Use(gl, model.MaterialOf(part), 0, model.Object.ToWorld, shade, run.Cover);
            model.Buffer.Draw(model.Mesh, part);
        }
        // The model's buffer has bound its own vertex array; the next quads need this one back.
        gl.BindVertexArray(_array);
    }

    // Makes a material's shader, values and textures current.
    private void Use(GL gl, Material? material, uint texture, in Matrix4x4 toWorld, Vector4 shade, Cover cover)
    {
        bool isMasked = cover is Cover.Inside or Cover.Outside;
        // Masks are written with their own shader even when Finish was given another. Otherwise
        // that one wins over the material's, and Plain is the last resort.
        var shader = Shader.Of(cover == Cover.Write ? Shader.Mask : _shader ?? material?.Shader ?? Shader.Plain, isMasked);
        shader.Use();
        fixed (Matrix4x4* clip = &_toClip, world = &toWorld)
        {
            gl.UniformMatrix4(shader.Place("toClip"), 1, false, (float*)clip);
            gl.UniformMatrix4(shader.Place("toWorld"), 1, false, (float*)world);
        }
        gl.Uniform4(shader.Place("shade"), shade);
        if (isMasked)
        {
            gl.ActiveTexture(TextureUnit.Texture0 + MasksUnit);
            // Not null here: a masked run comes after a Begin run, for which MasksOf has made the
            // texture.
            gl.BindTexture(TextureTarget.Texture2D, s_masks!.Name);
            gl.Uniform1(shader.Place("masks"), MasksUnit);
            gl.Uniform1(shader.Place("outside"), cover == Cover.Outside ? 1f : 0f);
        }
        gl.ActiveTexture(TextureUnit.Texture0);
        // White stands in when the run has no texture; a material's main texture then replaces it
        // in unit 0 below.
        gl.BindTexture(TextureTarget.Texture2D, texture == 0 ? White().Name : texture);
        shader.Begin(material);
        int unit = Drawing.SetShared(shader);
        if (material is null)
            return;
        foreach (var (name, value) in material.Values)
            // What shows a texture of its own keeps it.
            if (texture == 0 || name != MainTexture)
                Set(gl, shader.Place(name), name, value, ref unit);
        // Set may have left another unit active.
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    /// <summary>The opacity of all masks, as large as the picture: so their edges are smooth, and several add up.</summary>
    private static Texture MasksOf(Texture? target)
    {
        // With the target's size, one scissor box fits both the target and the masks.
        int width = target?.Width ?? Screen.Width, height = target?.Height ?? Screen.Height;
        if (s_masks?.Width != width || s_masks.Height != height)
            s_masks = new Texture(width, height, PixelKind.Target);
        return s_masks;
    }

    private static Texture White()
    {
        if (s_white is null)
        {
            s_white = new Texture(1, 1);
            s_white.Pixels.Fill(255);
        }
        return s_white;
    }
}
