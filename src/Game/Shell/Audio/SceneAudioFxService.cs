using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace Metagame.Audio;

/// <summary>Plays a game's own sounds, once or again and again until the scene ends.</summary>
public class SceneAudioFxService : Component
{
    [FromScene] private SceneAudioFxConfig _audioConfig;
    [Inject] private QuarnAudio _quarnAudio;

    /// <summary>An unknown name is silent.</summary>
    public void PlaySound(string name)
    {
        if (_audioConfig.GetAudioInfo(name) is { } audioInfo)
            _quarnAudio.Play(audioInfo);
    }

    public void PlayWithDelay(string name, float delay) => Object.Promise(Cycle, name, delay);

    public void PlayWithDelay(string name, float delayMin, float delayMax) => Object.Promise(RandomCycle, name, delayMin, delayMax);

    private async Promise Cycle(string name, float delay)
    {
        while (true)
        {
            await Timeline.Delay(delay);
            PlaySound(name);
        }
    }

    private async Promise RandomCycle(string name, float delayMin, float delayMax)
    {
        while (true)
        {
            await Timeline.Delay(Dice.Float(delayMin, delayMax));
            PlaySound(name);
        }
    }
}
