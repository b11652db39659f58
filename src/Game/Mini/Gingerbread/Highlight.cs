namespace MiniGames.Games.Gingerbread;

/// <summary>The white edge round a thing that may be chosen. It glows up and down until the choice is made.</summary>
public sealed class Highlight : Component
{
    [FromScene] private float _seconds = 0.7f;
    [FromScene] private float _faint = 0.5f;
    [FromScene] private Picture _edge;
    private Tween? _tween;

    public void SetHighlight(bool value)
    {
        _tween?.Kill();
        _tween = value ? Tween.Fade(_edge, _faint, _seconds).By(Ease.InOutSine).Repeat(back: true) : Tween.Fade(_edge, 0, _seconds / 4);
    }

    protected override void OnCreated() => SetHighlight(true);
}
