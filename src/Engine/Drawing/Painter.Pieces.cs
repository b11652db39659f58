/*
 * Gives each collected quad and model a key for its look and a box of pixels, which KeptView
 * compares with those of the last frame. Measure also stores the boxes, in _places for quads and
 * in the run for models. When Only is set, Finish asks Touches, which reads these boxes, so
 * Measure must have run on the same collected content before.
 */
using System.Runtime.CompilerServices;

namespace Engine;

// What was collected, piece by piece, to find what differs from the last frame.
internal sealed partial class Painter
{
    // Parts of a pixel that count as a move: nobody sees less.
    private const float Fine = 8;
    /// <summary>
    /// Odd, so multiplying by it modulo 2^64 maps different keys to different keys.
    /// </summary>
    private const ulong Mix = 0x9E3779B97F4A7C15;

    private PixelBox[] _places = [];

    public int QuadCount => _cornerCount / 4;

    /// <summary>Each quad and model with a key that changes whenever it looks different, and the pixels it may touch.</summary>
    public void Measure(List<(ulong Key, PixelBox Place)> pieces)
    {
        // Old boxes needn't be copied, since each quad is measured anew below.
        if (_places.Length < QuadCount)
            _places = new PixelBox[_corners.Length / 4];
        var half = new Vector2(Screen.Width, Screen.Height) / 2;
        for (int i = 0; i < _runCount; i++)
        {
            ref var run = ref _runs[i];
            ulong look = LookOf(run);
            bool isMoved = MovesPoints(run.Material);
            if (run.Model is { } model)
            {
                var piece = Measure(model, look, half);
                // The run is held by reference, so this reaches the array, where Touches finds it.
                run.Place = piece.Place;
                pieces.Add(piece);
            }
            int end = i + 1 < _runCount ? _runs[i + 1].First : _cornerCount;
            for (int corner = run.First; corner < end; corner += 4)
            {
                var piece = Measure(corner, look, half);
                if (isMoved)
                    piece.Place = Anywhere;
                _places[corner / 4] = piece.Place;
                pieces.Add(piece);
            }
        }
    }

    // Where a shader moves points to is known to nobody else.
    private static bool MovesPoints(Material? material) => material is not null && Shader.Of(material.Shader).MovesPoints;

    private static PixelBox Anywhere => new(0, 0, Screen.Width, Screen.Height);

    private static ulong LookOf(in Run run)
    {
        // Texture 5 with blending gives 5 * 4 + 2 + 1 = 23. The cover goes in from bit 40, and the
        // number from Gpu.DrawnInto tells apart two states of a texture with the same name.
        ulong look = run.Texture * 4ul + (run.Blends ? 2ul : 0) + 1;
        look = (look ^ (ulong)run.Cover << 40 ^ (uint)Gpu.DrawnInto(run.Texture)) * Mix;
        return run.Material is { } material ? (look ^ LookOf(material)) * Mix : look;
    }

    private static ulong LookOf(Material material)
    {
        // Serial and version fill separate halves. Textures that are drawn into are added one by
        // one, since the material's version alone isn't relied on for them.
        ulong look = (ulong)material.Serial << 32 ^ (uint)material.Version;
        foreach (var (_, value) in material.Values)
            if (value.Texture is { Kind: PixelKind.Target } drawn)
                look = look * Mix ^ (uint)Gpu.DrawnInto(drawn.Name);
        return look;
    }

    private (ulong Key, PixelBox Place) Measure(int first, ulong key, Vector2 half)
    {
        // Reversed limits, so the first corner sets both.
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = first; i < first + 4; i++)
        {
            ref var corner = ref _corners[i];
            key = (key ^ Unsafe.As<Vector2, ulong>(ref corner.Uv)) * Mix ^ corner.Tint;
            key = Place(corner.At, key, half, ref low, ref high);
        }
        return (key, PixelBox.Around(low, high));
    }

    private (ulong Key, PixelBox Place) Measure(Model model, ulong key, Vector2 half)
    {
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        var color = model.Color;
        // The version stands for the mesh's inside, so the eight corners of its bounds are enough
        // to notice a move.
        key = (key ^ (ulong)model.Serial << 32 ^ (uint)model.Mesh.Version) * Mix ^ Pack(color, model.Object.Shown);
        bool isMoved = false;
        for (int part = 0; part < Math.Max(1, model.Mesh.Parts.Length); part++)
            if (model.MaterialOf(part) is { } material)
            {
                key = (key ^ LookOf(material)) * Mix;
                isMoved |= MovesPoints(material);
            }
        var (center, size) = (model.Mesh.Bounds.Center, model.Mesh.Bounds.Size / 2);
        for (int corner = 0; corner < 8; corner++)
            key = Place(Vector3.Transform(center + size * new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1), model.Object.ToWorld), key, half, ref low, ref high);
        return (key, isMoved ? Anywhere : PixelBox.Around(low, high));
    }

    private ulong Place(Vector3 at, ulong key, Vector2 half, ref Vector2 low, ref Vector2 high)
    {
        // With W = 1, X = 0.5 and a window 800 wide, the pixel is (0.5 + 1) * 400 = 600. A corner
        // behind the viewer has no pixel, so its box is the whole window and its world position
        // goes into the key.
        var clip = Vector4.Transform(new Vector4(at, 1), _toClip);
        // What begins behind the viewer may end anywhere.
        if (clip.W <= 0)
        {
            (low, high) = (Vector2.Zero, half * 2);
            return (key ^ Unsafe.BitCast<Vector2, ulong>(new Vector2(at.X, at.Y + at.Z))) * Mix;
        }
        var pixel = (new Vector2(clip.X, clip.Y) / clip.W + Vector2.One) * half;
        // Far outside it doesn't matter where.
        pixel = Vector2.Clamp(pixel, new Vector2(-100_000), new Vector2(100_000));
        (low, high) = (Vector2.Min(low, pixel), Vector2.Max(high, pixel));
        // Pixels 10 and 10.05 both round to 80, 10.1 to 81. The cast through uint keeps a negative
        // Y out of the upper half, which belongs to X.
        var fine = pixel * Fine;
        return (key ^ (ulong)(uint)(int)MathF.Round(fine.X) << 32 ^ (uint)(int)MathF.Round(fine.Y)) * Mix;
    }

    // Whether anything of a run touches these pixels. Masks are drawn for whatever heeds them.
    private bool Touches(int run, in PixelBox box)
    {
        if (_runs[run].Model is not null)
            return _runs[run].Place.Meets(box);
        if (_runs[run].Cover >= Cover.Write)
        {
            // Looks ahead to the next Begin: a mask is needed if a run that heeds this set touches
            // the box, wherever the mask itself lies. Begin is judged the same way, so clearing
            // and writing are kept or skipped together.
            for (int next = run + 1; next < _runCount && _runs[next].Cover != Cover.Begin; next++)
                if (_runs[next].Cover is Cover.Inside or Cover.Outside && Touches(next, box))
                    return true;
            return false;
        }
        int end = run + 1 < _runCount ? _runs[run + 1].First : _cornerCount;
        // Runs start at multiples of four corners, so dividing gives the quad's index in _places.
        for (int quad = _runs[run].First / 4; quad < end / 4; quad++)
            if (_places[quad].Meets(box))
                return true;
        return false;
    }
}
