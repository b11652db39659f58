using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>The end of every game, of whatever kind: with the last right answer a winning sound and confetti, and then time to look at what was made.</summary>
public sealed class GameEnding : Component
{
    [FromScene] private Sound _sound;
    [FromScene] private Particles _confetti;
    [FromScene] private float _resultSeconds = 1.5f;

    /// <summary>So much of the sound is heard alone.</summary>
    [FromScene] private float _soundSeconds = 0.6f;
    [Inject] private QuarnAudio _audio;
    private double _begunAt = double.NegativeInfinity;

    /// <summary>Until the next scene comes.</summary>
    public bool IsCelebrated { get; private set; }

    /// <param name="praise">Is said after the first notes.</param>
    public void Celebrate(VoiceLine? praise = null)
    {
        (_begunAt, IsCelebrated) = (Clock.RealNow, true);
        _confetti.Play();
        // Effects would sink under the praise.
        _audio.PlayUI(_sound);
        if (praise != null)
            praise.Object.Promise(PraiseAsync, praise);
    }

    /// <summary>Whatever would cover the result waits for this.</summary>
    public Promise WaitUntilSeenAsync() => WaitAsync(_resultSeconds);

    public async Promise PraiseAsync(VoiceLine praise)
    {
        await WaitAsync(_soundSeconds);
        praise.Say();
    }

    protected override void OnCreated() => Scenes.Loaded += Clear;

    protected override void OnDestroyed() => Scenes.Loaded -= Clear;

    private async Promise WaitAsync(float seconds)
    {
        while (Clock.RealNow - _begunAt < seconds)
            await Timeline.SkipFrame();
    }

    // Behind a cover: nothing falls into the next scene.
    private void Clear(string scene)
    {
        _confetti.Stop(clear: true);
        IsCelebrated = false;
    }
}
