using Metagame.Music;
using Velko.LoadSystem;

namespace ScenesLoading;

/// <summary>The sound of a scene fades while the next one is loaded, and its music ends.</summary>
public sealed class SoundLoadMuter : Component, IInitialize
{
    [FromScene] private string volumeParameterName = "VolumeMainChannel";
    [FromScene] private Mixer mixer;
    [FromScene] private float muteDuration = 0.5f;

    // Short, or the first words of the new scene would be lost.
    [FromScene] private float unMuteDuration = 0.2f;
    [Inject] private LoadControllerBase _loadController;
    [Inject] private MusicService _musicService;
    private Tween? _tween;

    public static float LinerToLog(float volume) => 20 * MathF.Log10((Math.Clamp(volume, 0, 1) * 0.9999f) + 0.0001f);

    public static float LogToLiner(float decibels) => (MathF.Pow(10, Math.Clamp(decibels, -80, 0) / 20) - 0.0001f) / 0.9999f;

    public void Initialize()
    {
        _loadController.onLoadStart += OnLoadStart;
        _loadController.onLoadFinished += OnLoadFinished;
        _loadController.onLoadFailed += OnLoadFinished;
    }

    private void OnLoadStart()
    {
        _musicService.Stop();
        FadeTo(0, muteDuration);
    }

    private void OnLoadFinished() => FadeTo(1, unMuteDuration);

    private void FadeTo(float volume, float seconds)
    {
        _tween?.Kill();
        _tween = Tween.Float(GetVolume, SetVolume, volume, seconds).Unscaled();
    }

    private float GetVolume() => mixer.Get(volumeParameterName, out float decibels) ? LogToLiner(decibels) : 0;

    private void SetVolume(float value) => mixer.Set(volumeParameterName, LinerToLog(value));
}
