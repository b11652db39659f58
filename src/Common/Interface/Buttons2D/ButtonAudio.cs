using Velko.SoundSystem;

namespace Velko.UI;

/// <summary>What its object sounds like when it is clicked.</summary>
public sealed class ButtonAudio : Component, IClickable
{
    [FromScene] public AudioModel? clickAudio;
    [FromScene] public AudioModel? disableAudio;
    [FromScene] public bool interactable = true;
    [Inject] private ISoundController _soundController;

    public void OnPointerClick(Pointer pointer) => _soundController.Play(clickAudio);

    /// <summary>For events of the scene: a button that is off sounds different.</summary>
    public void OnPointerDown() => _soundController.Play(interactable ? clickAudio : disableAudio);
}
