using CreativeGames.Games.Coloring.Configs;
using MiniGames.Coloring;

namespace CreativeGames.Games.Coloring;

/// <summary>Turns a finger into paint on a drawing. A stroke stays in the region in which it began, wherever the finger goes.</summary>
public sealed class PaintController : Component
{
    [FromScene] private int _maxUndoCount = 3;
    /// <summary>In units; its middle is this object's place.</summary>
    [FromScene] private Vector2 _paintSize = new(14.2857f, 10.7143f);
    [FromScene] private Picture _output;
    [FromScene] private Picture _outline;
    [FromScene] private ToolController _toolController;
    [FromScene] private ColoringToolFx _toolFx;
    /// <summary>The first is the painting, the others what it was before the last strokes.</summary>
    private readonly List<Sprite> _layers = [];
    private readonly Texture _white = new(1, 1);
    private ColoringLevelConfig _level;
    private Texture _colorMap;
    private Vector3 _worldPosition;
    private Vector2 _place;
    private bool _isUnsaved;

    public event Action? PaintBegun;

    /// <summary>How many strokes can be taken back has changed.</summary>
    public event Action? UndoCountChanged;

    /// <summary>A stroke is in progress.</summary>
    public bool Paint { get; private set; }

    public int UndoCount { get; private set; }

    public ToolOptions CurrentTool { get; set; } = new();

    public PaintChoice Choice { get; set; } = new();

    private Texture Painting => _layers[0].Texture;

    public void LoadPainting(ColoringLevelConfig level)
    {
        _level = level;
        var lines = Assets.Get<TextureRLEAsset>(level.OutlineResourceName)
            ?? throw new InvalidOperationException($"There is no line drawing '{level.OutlineResourceName}'");
        (var outline, _colorMap) = lines.CreateColoringTextures();
        _outline.Sprite = Whole(outline);
        _toolController.Initialize(_paintSize);
        _white.Pixels.Fill(255);
        var saved = SavedPainting.Read(level.OutlineResourceName) ?? _white;
        for (int i = 0; i <= Math.Max(0, _maxUndoCount); i++)
        {
            _layers.Add(Whole(new Texture(lines.Width, lines.Height, PixelKind.Target)));
            Drawing.Copy(saved, _layers[i].Texture);
        }
        ShowPainting();
    }

    /// <summary>A white sheet. This can be undone as well.</summary>
    public void Clear()
    {
        if (Paint)
            return;
        _toolController.FinishSpread();
        TakeSnapshot();
        Drawing.Copy(_white, Painting);
        _isUnsaved = true;
    }

    public void Undo()
    {
        if (UndoCount == 0 || Paint)
            return;
        _toolController.FinishSpread();
        var undone = _layers[0];
        _layers.RemoveAt(0);
        _layers.Add(undone);
        UndoCount--;
        _isUnsaved = true;
        ShowPainting();
    }

    public void Save()
    {
        _toolController.FinishSpread();
        if (_isUnsaved)
            SavedPainting.Write(_level.OutlineResourceName, Painting);
        _isUnsaved = false;
    }

    protected override void OnFrame()
    {
        bool wasPainting = Paint;
        Paint = Pointers.Down is [var finger] && Follow(finger) && (wasPainting || IsOnPaper);
        if (Paint && !wasPainting)
            BeginPaint();
        else if (Paint)
        {
            _toolController.Paint(_place);
            _toolFx.SetPosition(_worldPosition);
        }
        else if (wasPainting)
            _toolFx.Hide();
        _toolController.Spread();
        // After each stroke: whatever happens then, only the next one is lost.
        if (!Paint && _isUnsaved && !_toolController.IsSpreading)
            Save();
    }

    protected override void OnDisabled()
    {
        if (Paint)
            _toolFx.Hide();
        Paint = false;
    }

    private bool IsOnPaper => MathF.Abs(_place.X) < _paintSize.X / 2 && MathF.Abs(_place.Y) < _paintSize.Y / 2;

    private bool Follow(Pointer finger)
    {
        _worldPosition = Camera.Main!.ToWorld(new Vector3(finger.Position, 0)) with { Z = 0 };
        var place = Vector3.Transform(_worldPosition, Object.ToLocal);
        _place = new Vector2(place.X, place.Y);
        return true;
    }

    private void BeginPaint()
    {
        _toolController.FinishSpread();
        TakeSnapshot();
        float region = _colorMap.At(_place.X / _paintSize.X + 0.5f, _place.Y / _paintSize.Y + 0.5f).A;
        _toolController.BeginPaint(CurrentTool, Choice, _colorMap, region, Painting, _place);
        _toolFx.Show(CurrentTool, Choice, _worldPosition);
        _isUnsaved = true;
        PaintBegun?.Invoke();
    }

    // The oldest layer becomes the newest.
    private void TakeSnapshot()
    {
        if (_layers.Count == 1)
            return;
        var next = _layers[^1];
        _layers.RemoveAt(_layers.Count - 1);
        Drawing.Copy(Painting, next.Texture);
        _layers.Insert(0, next);
        UndoCount = Math.Min(UndoCount + 1, _layers.Count - 1);
        ShowPainting();
    }

    private void ShowPainting()
    {
        _output.Sprite = _layers[0];
        UndoCountChanged?.Invoke();
    }

    private Sprite Whole(Texture texture) => new(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f), texture.Width / _paintSize.X);
}
