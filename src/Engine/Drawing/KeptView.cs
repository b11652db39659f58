using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The window's picture, kept from frame to frame: where nothing moves nothing is drawn again.</summary>
internal sealed class KeptView
{
    /// <summary>So many quads are drawn sooner than compared.</summary>
    private const int MostQuads = 4000;
    private const int MostBoxes = 16;
    /// <summary>When more of the window has changed, all is drawn, without a detour.</summary>
    private const float MostChanged = 0.55f;

    private readonly List<Painter> _painters = [];
    private readonly List<Camera> _cameras = [];
    private readonly List<PixelBox> _changed = [];
    private List<(ulong Key, PixelBox Place)> _last = [], _now = [];
    private HashSet<ulong> _lastKeys = [], _nowKeys = [];
    private Texture? _picture;
    private bool _isKept;
    private int _looks;

    /// <summary>The part of the window that looks different from the last frame, from 0 to 1.</summary>
    public float Changed { get; private set; }

    /// <summary>None while all is drawn anew in every frame.</summary>
    public Texture? Picture => _isKept ? _picture : null;

    private static PixelBox Whole => new(0, 0, Screen.Width, Screen.Height);

    /// <summary>Something else than the drawn things has changed: the window, or what it shows of them.</summary>
    public void Forget()
    {
        _isKept = false;
        _last.Clear();
        _lastKeys.Clear();
    }

    public void Begin() => _cameras.Clear();

    /// <summary>Collects what this camera sees.</summary>
    public void Add(Camera camera)
    {
        if (_painters.Count == _cameras.Count)
            _painters.Add(new Painter());
        camera.Collect(_painters[_cameras.Count]);
        _cameras.Add(camera);
    }

    public void Show()
    {
        for (int unused = _cameras.Count; unused < _painters.Count; unused++)
            _painters[unused].Clear();
        if (_cameras.Count == 0)
        {
            DrawAll(null);
            Forget();
            return;
        }
        bool isPlain = Compare();
        Changed = isPlain ? ChangedShare() : 1;
        if (Changed == 0 && _isKept)
            return;
        if (Changed > MostChanged)
        {
            _isKept = false;
            DrawAll(null);
            return;
        }
        if (_picture?.Width != Screen.Width || _picture.Height != Screen.Height)
            (_picture, _isKept) = (new Texture(Screen.Width, Screen.Height, PixelKind.Target), false);
        if (_isKept)
            DrawChanged(_picture);
        else
            DrawAll(_picture);
        _isKept = true;
        Gpu.ShowInWindow(_picture);
    }

    // False when all has to be drawn in any case.
    private bool Compare()
    {
        (_last, _now, _lastKeys, _nowKeys) = (_now, _last, _nowKeys, _lastKeys);
        _now.Clear();
        _nowKeys.Clear();
        _changed.Clear();
        int quads = 0;
        for (int i = 0; i < _cameras.Count; i++)
        {
            quads += _painters[i].QuadCount;
            if (_cameras[i].HasEffects || quads > MostQuads)
                return false;
        }
        for (int i = 0; i < _cameras.Count; i++)
        {
            _painters[i].Measure(_now);
            if (_cameras[i].Background is { } ground)
                _now.Add((Painter.Pack(ground, 1), Whole));
        }
        foreach (var (key, _) in _now)
            _nowKeys.Add(key);
        bool isSame = _looks == Gpu.Looks && _last.Count > 0;
        _looks = Gpu.Looks;
        // What stays must also stay in its order.
        if (isSame && MarkMissing(_now, _lastKeys) == MarkMissing(_last, _nowKeys))
            return true;
        _changed.Clear();
        _changed.Add(Whole);
        return true;
    }

    private ulong MarkMissing(List<(ulong Key, PixelBox Place)> pieces, HashSet<ulong> known)
    {
        ulong order = 0;
        foreach (var (key, place) in pieces)
        {
            if (known.Contains(key))
                order = order * 31 + key;
            else
                Mark(place.Within(Whole));
        }
        return order;
    }

    // Boxes that lie close together become one.
    private void Mark(PixelBox box)
    {
        if (box.Area == 0)
            return;
        for (int i = 0; i < _changed.Count; i++)
        {
            var both = _changed[i].With(box);
            if (both.Area > (_changed[i].Area + box.Area) * 1.2f && !(_changed.Count == MostBoxes && i == Nearest(box)))
                continue;
            _changed.RemoveAt(i);
            Mark(both);
            return;
        }
        _changed.Add(box);
    }

    private int Nearest(in PixelBox box)
    {
        int nearest = 0;
        long least = long.MaxValue;
        for (int i = 0; i < _changed.Count; i++)
        {
            long more = _changed[i].With(box).Area - _changed[i].Area;
            if (more < least)
                (nearest, least) = (i, more);
        }
        return nearest;
    }

    private float ChangedShare()
    {
        long area = 0;
        foreach (var box in _changed)
            area += box.Area;
        return MathF.Min(1, (float)area / Whole.Area);
    }

    private void DrawAll(Texture? target)
    {
        // What no camera covers must not show the last frame.
        Gpu.Bind(target);
        Drawing.Clear(_cameras.Count > 0 && _cameras[0].Background is { } ground ? ground : new Color(0, 0, 0));
        for (int i = 0; i < _cameras.Count; i++)
            Drawing.Finish(_cameras[i], _painters[i], target, null);
    }

    private void DrawChanged(Texture target)
    {
        var gl = Gpu.Gl;
        gl.Enable(EnableCap.ScissorTest);
        foreach (var box in _changed)
        {
            gl.Scissor(box.Left, box.Bottom, (uint)box.Width, (uint)box.Height);
            foreach (var painter in _painters)
                painter.Only = box;
            DrawAll(target);
        }
        foreach (var painter in _painters)
            painter.Only = null;
        gl.Disable(EnableCap.ScissorTest);
    }
}
