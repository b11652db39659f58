using Utils.Lighting;

namespace MiniGames.Games.Memory;

/// <summary>The light of the cave, from 0 to 1. Portal and cards stay bright.</summary>
public sealed class MemoryLightManager : Component
{
    [FromScene] private AmbientUpdater ambientUpdater;
    [FromScene] private Color _darkest = new(0, 0, 0);
    [FromScene] private float timeShading = 1;
    private Color _originAmbient;
    private float _light = 1;
    private Tween? _setLightTween;

    public void SetLight(float alphaValue) => SetLightTween(alphaValue);

    public Tween SetLightTween(float alphaValue)
    {
        _setLightTween?.Kill();
        return _setLightTween = Tween.Float(() => _light, Show, Math.Clamp(alphaValue, 0, 1), timeShading);
    }

    protected override void OnCreated() => _originAmbient = ambientUpdater.ambientLight;

    private void Show(float light)
    {
        _light = light;
        ambientUpdater.ambientLight = Color.Mix(_darkest, _originAmbient, light);
    }
}
