using Velko.SoundSystem;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Is heard when its object appears. Without a controller it is silent: things that are only made ready make no noise.</summary>
public sealed class EnableDisableAudio : Component
{
    [FromScene] private AudioModel enableAudio;

    /// <summary>When it is switched off by itself, not with its object.</summary>
    [FromScene] private AudioModel? disableAudio;
    [FromScene] private bool stopAudioOnDisable;
    private ISoundController? _soundController;

    public void InitAudio(ISoundController controller) => _soundController = controller;

    protected override void OnEnabled() => _soundController?.Play(enableAudio);

    protected override void OnDisabled()
    {
        if (Enabled)
            return;
        if (stopAudioOnDisable)
            _soundController?.Stop(enableAudio);
        if (disableAudio != null)
            _soundController?.Play(disableAudio);
    }
}
