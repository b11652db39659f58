namespace CreativeGames.Games.Coloring;

/// <summary>The tool that a finger moves over the paper, and its sound, which is still when the finger rests.</summary>
public sealed class ColoringToolFx : Component
{
    [FromScene] private Picture _inHand;
    [FromScene] private Picture _dipped;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _fadeSpeed = 8;
    private ToolOptions? _tool;

    public void Show(ToolOptions tool, PaintChoice choice, Vector3 place)
    {
        _tool = tool;
        _inHand.Sprite = choice.InHand ?? tool.InHand;
        (_dipped.Sprite, _dipped.Color) = (tool.Dipped, choice.Color);
        Object.Position = place;
        (_speaker.Sound, _speaker.Loop, _speaker.Volume) = (tool.Sound, tool.SoundsOn, 1);
        _speaker.Play();
    }

    public void Hide()
    {
        if (_tool is { SoundsOn: true })
            _speaker.Stop();
        _inHand.Sprite = _dipped.Sprite = null;
        _tool = null;
    }

    public void SetPosition(Vector3 place)
    {
        if (_tool == null)
            return;
        if (_tool.SoundsOn)
            _speaker.Volume += ((place != Object.Position || _tool.Flows ? 1 : 0) - _speaker.Volume) * MathF.Min(1, _fadeSpeed * Clock.Delta);
        Object.Position = place;
    }
}
