namespace RodIroze.Games.DrawSymbol;

/// <summary>
/// Dresses a letter. All its strokes are one jelly: three pictures show its edge, its hollow and what is written, each by the distance to the strokes.
/// </summary>
public sealed class LetterBuilder : Component
{
    private const string GleamValue = "_Gleam";

    [FromScene] private Picture _outline;
    [FromScene] private Picture _back;
    [FromScene] private Picture _progress;
    /// <summary>What its edge and shade need around the middle of the strokes, in units.</summary>
    [FromScene] private float _margin = 1.5f;
    [FromScene] private float _gleamSeconds = 0.7f;
    private readonly List<JellyStroke> _strokes = [];
    private StrokeField _whole, _written;

    /// <summary>Nothing changes without a look.</summary>
    public void Build(LetterBuilderArgs? args, bool fillBack)
    {
        if (args == null)
            return;
        _outline.Material = args.Outline;
        // A white edge is for what can be touched.
        _outline.Enabled = !fillBack;
        _back.Material = fillBack ? args.Progress : args.Back;
        _progress.Material = args.Progress;
        foreach (var line in Object.FindAll<LetterLineBuilder>())
            line.Build(args);
    }

    /// <summary>A gleam runs through what is written.</summary>
    public void Gleam()
    {
        var jelly = _progress.OwnMaterial;
        jelly.Set(GleamValue, 0f);
        Tween.Float(() => jelly.Get<float>(GleamValue), value => jelly.Set(GleamValue, value), 1, _gleamSeconds);
    }

    protected override void OnCreated()
    {
        Object.FindAll(inactive: true, into: _strokes);
        // No larger than needed: each pixel costs.
        var size = 2 * (_strokes.Aggregate(Vector2.Zero, (most, stroke) => Vector2.Max(most, stroke.Reach())) + new Vector2(_margin));
        (_whole, _written) = (new StrokeField(size), new StrokeField(size));
        foreach (var stroke in _strokes)
            stroke.DrawWhole(_whole);
        _whole.Show();
        _outline.Sprite = _back.Sprite = _whole.Sprite;
        _progress.Sprite = _written.Sprite;
        _progress.Enabled = false;
    }

    protected override void OnLateFrame()
    {
        bool hasChanged = false;
        foreach (var stroke in _strokes)
            hasChanged |= stroke.HasShrunk;
        if (hasChanged)
        {
            _written.Clear();
            foreach (var stroke in _strokes)
                stroke.Forget();
        }
        foreach (var stroke in _strokes)
            hasChanged |= stroke.DrawNews(_written);
        if (!hasChanged)
            return;
        _written.Show();
        _progress.Enabled = true;
    }
}
