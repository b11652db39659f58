namespace Quarn.Audio;

/// <summary>Plays the sound beside it whenever its object appears.</summary>
[Needs(typeof(QuarnAudioSource))]
public class QuarnAudioSourceTrigger : Component
{
    [FromScene] private bool _stopOnDisable;

    protected override void OnEnabled() => Object.Get<QuarnAudioSource>()!.Play();

    protected override void OnDisabled()
    {
        if (_stopOnDisable)
            Object.Get<QuarnAudioSource>()?.Stop();
    }
}
