using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Collects what one camera sees: corners of quads, and runs of neighbours that share texture and material and need only one call.</summary>
internal sealed partial class Painter
{
    /// <summary>What is tiny at first will grow: things pop up from nothing.</summary>
    public const float LeastStretch = 0.5f;

    private readonly List<(Sprite Sprite, float Scale)> _missing = [];
    private Vertex[] _corners = new Vertex[4096];
    // Places across whatever is drawn, for shaders of materials. Apart, since most corners need none.
    private Vector2[] _across = [];
    private Run[] _runs = new Run[64];
    private int _cornerCount, _runCount;
    private bool _hasAcross, _isSent;
    private Cover _cover;
    private List<Mask>? _masks;

    /// <summary>What a run does with the masks. Begin clears them for a new set.</summary>
    private enum Cover { None, Inside, Outside, Write, Begin }

    public Camera Camera { get; private set; } = null!;

    /// <summary>Sprites without pixels were met: nothing is shown until they are made.</summary>
    public bool IsIncomplete => _missing.Count > 0;

    /// <summary>What the present drawable fills in its own space; for those with a material.</summary>
    public Rect Whole { get; set; }

    public void Begin(Camera camera)
    {
        Clear();
        (Camera, _toClip) = (camera, camera.ToClip);
        (_cornerCount, _hasAcross, _isSent, _cover) = (0, false, false, Cover.None);
    }

    /// <summary>A scene that is gone would stay in memory with what was drawn of it last.</summary>
    public void Clear()
    {
        Array.Clear(_runs, 0, _runCount);
        (_runCount, _masks, Camera) = (0, null, null!);
        _missing.Clear();
    }

    public void MakeMissing() => Pictures.Make(_missing);

    /// <summary>The sprite's pixels, or none while they have to be made.</summary>
    /// <param name="stretch">How much larger than written the sprite is shown at this place.</param>
    public Slot? SlotOf(Sprite sprite, in Matrix4x4 place, float stretch)
    {
        var slot = sprite.Slot;
        if (slot is { Sheet: null })
            return slot;
        float scale = Camera.PixelsPerUnitAt(place.Translation) * MathF.Max(stretch * Stretch(place), LeastStretch);
        if (slot is { Name: not 0 })
        {
            slot.Sheet.LastUse = Pictures.SceneNumber;
            if (slot.Scale < scale * Pictures.Enough && Camera.MaySee(place.Translation, sprite.Size.Length() * stretch * Stretch(place)))
                Pictures.Redraw(sprite, scale);
            return slot;
        }
        _missing.Add((sprite, scale));
        return null;
    }

    /// <summary>How much a place enlarges.</summary>
    public static float Stretch(in Matrix4x4 place) =>
        MathF.Sqrt(MathF.Max(place.M11 * place.M11 + place.M12 * place.M12 + place.M13 * place.M13, place.M21 * place.M21 + place.M22 * place.M22 + place.M23 * place.M23));

    /// <summary>A rectangle around the origin of `toWorld`.</summary>
    public void Add(uint texture, Material? material, in Matrix4x4 toWorld, in Rect place, in Rect uv, uint tint, bool blends = true)
    {
        // Shrunk to nothing, like dialogs that wait to pop up.
        if (toWorld.X == Vector4.Zero)
            return;
        if (_runCount == 0 || !_runs[_runCount - 1].Takes(texture, material, blends, _cover))
            Begin(texture, material, blends);
        if (_cornerCount + 4 > _corners.Length)
            Array.Resize(ref _corners, _corners.Length * 2);
        if (material is not null)
            AddAcross(place);
        // Whole rows at once: the fourth number falls where the texture's place is written next.
        Vector4 box = Unsafe.BitCast<Rect, Vector4>(place), pixels = Unsafe.BitCast<Rect, Vector4>(uv);
        var low = toWorld.W + toWorld.X * box.X + toWorld.Y * box.Y;
        Vector4 right = toWorld.X * box.Z, up = toWorld.Y * box.W;
        Vector2 from = new(pixels.X, pixels.Y), to = from + new Vector2(pixels.Z, pixels.W);
        // Counter-clockwise from the lower left.
        ref var first = ref _corners[_cornerCount];
        Write(ref first, low, from, tint);
        Write(ref Unsafe.Add(ref first, 1), low + right, new Vector2(to.X, from.Y), tint);
        Write(ref Unsafe.Add(ref first, 2), low + right + up, to, tint);
        Write(ref Unsafe.Add(ref first, 3), low + up, new Vector2(from.X, to.Y), tint);
        _cornerCount += 4;

        static void Write(ref Vertex corner, Vector4 at, Vector2 uv, uint tint)
        {
            Unsafe.As<Vertex, Vector4>(ref corner) = at;
            corner.Uv = uv;
            corner.Tint = tint;
        }
    }

    /// <summary>Four corners, counter-clockwise from the lower left. The material brings the texture.</summary>
    public void Add(Material? material, in Corner a, in Corner b, in Corner c, in Corner d)
    {
        if (_runCount == 0 || !_runs[_runCount - 1].Takes(0, material, true, _cover))
            Begin(0, material, true);
        if (_cornerCount + 4 > _corners.Length)
            Array.Resize(ref _corners, _corners.Length * 2);
        if (material is not null)
            AddAcross(a.Across, b.Across, c.Across, d.Across);
        Write(a);
        Write(b);
        Write(c);
        Write(d);

        void Write(in Corner corner) => _corners[_cornerCount++] = new Vertex { At = corner.At, Uv = corner.Uv, Tint = corner.Tint };
    }

    public void Add(Model model) => Add(new Run(0, null, true, _cover, _cornerCount, model));

    /// <summary>What follows is seen only inside or only outside these masks. False when nothing of it is seen.</summary>
    public bool SetMasks(MaskMode mode, List<Mask> masks)
    {
        if (mode != MaskMode.None)
            return UseMasks(mode, masks);
        _cover = Cover.None;
        return true;
    }

    // What is rare stands apart: the runtime clears the room for its variables at each call, also where it isn't needed.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Begin(uint texture, Material? material, bool blends) => Add(new Run(texture, material, blends, _cover, _cornerCount, null));

    [MethodImpl(MethodImplOptions.NoInlining)]
    private void AddAcross(in Rect place)
    {
        var whole = Whole;
        float left = (place.X - whole.X) / whole.Width, bottom = (place.Y - whole.Y) / whole.Height;
        float right = left + place.Width / whole.Width, top = bottom + place.Height / whole.Height;
        AddAcross(new Vector2(left, bottom), new Vector2(right, bottom), new Vector2(right, top), new Vector2(left, top));
    }

    private void AddAcross(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        _hasAcross = true;
        if (_across.Length < _corners.Length)
            Array.Resize(ref _across, _corners.Length);
        (_across[_cornerCount], _across[_cornerCount + 1], _across[_cornerCount + 2], _across[_cornerCount + 3]) = (a, b, c, d);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private bool UseMasks(MaskMode mode, List<Mask> masks)
    {
        if (masks.Count == 0)
        {
            _cover = Cover.None;
            return mode != MaskMode.Inside;
        }
        if (!ReferenceEquals(masks, _masks))
        {
            _masks = masks;
            Add(new Run(0, null, true, Cover.Begin, _cornerCount, null));
            _cover = Cover.Write;
            foreach (var mask in masks)
                mask.Draw(this);
        }
        _cover = mode == MaskMode.Inside ? Cover.Inside : Cover.Outside;
        return true;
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

    private void Add(in Run run)
    {
        if (_runCount == _runs.Length)
            Array.Resize(ref _runs, _runCount * 2);
        _runs[_runCount++] = run;
    }

    private struct Run(uint texture, Material? material, bool blends, Cover cover, int first, Model? model)
    {
        public readonly uint Texture = texture;
        public readonly Material? Material = material;
        public readonly bool Blends = blends;
        public readonly Cover Cover = cover;
        public readonly int First = first;
        public readonly Model? Model = model;

        /// <summary>The pixels that a model may touch.</summary>
        public PixelBox Place;

        public readonly bool Takes(uint texture, Material? material, bool blends, Cover cover) =>
            Texture == texture && ReferenceEquals(Material, material) && Blends == blends && Cover == cover && Model is null;
    }
}
