namespace MiniGames.Games.Memory;

/// <summary>The light of the cave, from 0 to 1. Portal and cards stay bright.</summary>
public sealed class MemoryLightManager : Component
{
    [FromScene] private Picture _night;
    [FromScene] private float _darkest = 0.7f;
    [FromScene] private float timeShading = 1;
    private Tween? _setLightTween;

    public void SetLight(float alphaValue) => SetLightTween(alphaValue);

    public Tween SetLightTween(float alphaValue)
    {
        _setLightTween?.Kill();
        return _setLightTween = Tween.Fade(_night, (1 - Math.Clamp(alphaValue, 0, 1)) * _darkest, timeShading);
    }
}
