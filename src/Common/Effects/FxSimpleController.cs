namespace Utils.Fx;

/// <summary>Gives particles of many colours a new main colour: the others stay as different from it as they were.</summary>
public sealed class FxSimpleController : Component
{
    private readonly List<(Particles System, ColorDiff[] Diffs)> _colorScheme = [];

    /// <summary>Its first colour is the main one.</summary>
    [FromScene] private Particles _rootSystem;
    [FromScene] private float _startDelay;

    public void SetStartDelay(float delay) => _rootSystem.Object.FindAll<Particles>(inactive: true).ForEach(system => system.Delay = delay);

    public void SetRootAndApplyNewScheme(Color color)
    {
        foreach (var (system, diffs) in _colorScheme)
            system.Colors = Array.ConvertAll(diffs, diff => ChangeColor(diff, color));
    }

    public void Play() => _rootSystem.Play();

    public void Pause() => _rootSystem.Pause();

    public static ColorDiff ComputeColorDiff(Color c1, Color c2)
    {
        Vector3 a = c1.ToHsv(), b = c2.ToHsv();
        return new ColorDiff((a.X - b.X + 1) % 1, Math.Clamp(a.Y - b.Y, 0, 1), Math.Clamp(a.Z - b.Z, 0, 1));
    }

    public static Color ChangeColor(ColorDiff diff, Color color)
    {
        var hsv = color.ToHsv();
        return Color.FromHsv(new Vector3((hsv.X - diff.H + 1) % 1, Math.Clamp(hsv.Y - diff.S, 0, 1), Math.Clamp(hsv.Z - diff.V, 0, 1)));
    }

    protected override void OnCreated()
    {
        var root = ColorsOf(_rootSystem)[0];
        foreach (var system in _rootSystem.Object.FindAll<Particles>(inactive: true))
            _colorScheme.Add((system, Array.ConvertAll(ColorsOf(system), color => ComputeColorDiff(root, color))));
        if (_startDelay > 0)
            SetStartDelay(_startDelay);
    }

    private static Color[] ColorsOf(Particles system) => system.Colors.Length > 0 ? system.Colors : [Color.White];
}

/// <summary>How much a main colour has more of hue, saturation and value than another one.</summary>
public readonly record struct ColorDiff(float H, float S, float V);
