using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace Metagame.Audio;

/// <summary>The sea: bubbles when something happens, and now and then by themselves.</summary>
public class AudioSeaFxService : Component
{
    [FromScene] private AudioSeaFxConfig _audioSeaFxConfig;
    [FromScene] private float _minDelay = 4;
    [FromScene] private float _maxDelay = 10;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayBubbleSound() => _quarnAudio.PlayFx(_audioSeaFxConfig.Bubbles);

    public void PlayAmbient() => Object.Promise(AmbientCycle);

    public void StopAmbient() => Object.CancelPromise(AmbientCycle);

    private async Promise AmbientCycle()
    {
        while (true)
        {
            await Timeline.Delay(Dice.Float(_minDelay, _maxDelay));
            _quarnAudio.Play(_audioSeaFxConfig.BubblesAmbient);
        }
    }
}
