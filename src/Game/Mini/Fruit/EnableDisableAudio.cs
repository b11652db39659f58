using Velko.SoundSystem;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Is heard when its object appears. Without a controller it is silent: things that are only made ready make no noise.</summary>
public sealed class EnableDisableAudio : Component
{
    [FromScene] private AudioModel enableAudio;
    private ISoundController? _soundController;

    public void InitAudio(ISoundController controller) => _soundController = controller;

    protected override void OnEnabled() => _soundController?.Play(enableAudio);
}
