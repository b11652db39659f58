namespace Velko.UI;

/// <summary>Dims what lies behind a window and takes the touches beside it.</summary>
public sealed class BlockRaycastFade : Component
{
    [FromScene] private GraphicsPack fadeGraphics;
    [FromScene] private float fadeAlpha = 0.75f;
    [FromScene] private float duration = 0.5f;
    private Tween? _sequence;

    public void Initialize() => HideInstantly();

    public Tween Show()
    {
        SetActive(true);
        return Run(fadeGraphics.DOFade(fadeAlpha, duration));
    }

    public void ShowInstantly()
    {
        _sequence?.Kill();
        SetActive(true);
        fadeGraphics.SetAlpha(fadeAlpha);
    }

    public Tween Hide() => Run(Tween.Line().Then(fadeGraphics.DOFade(0, duration)).Call(() => SetActive(false)));

    public void HideInstantly()
    {
        _sequence?.Kill();
        fadeGraphics.SetAlpha(0);
        SetActive(false);
    }

    private Tween Run(Tween fade)
    {
        _sequence?.Kill();
        return _sequence = fade;
    }

    private void SetActive(bool value)
    {
        Object.Active = value;
        fadeGraphics.SetActive(value);
    }
}
