using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace Tests.Framework.Audio;

public class QuarnAudioTests
{
    private static readonly SoundGroup s_voice = Assets.Get<SoundGroup>("voice")!, s_effects = Assets.Get<SoundGroup>("effects")!;
    private QuarnAudio _audio;
    private Sound _word, _effect;

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _audio = SceneObject.Copy(Assets.Get<QuarnAudio>("QuarnAudio")!);
        _word = Assets.Get<Sound>("voices/en/welcome")!;
        _effect = Assets.Get<Sound>("pop")!;
    }

    [Test]
    public void SpokenLinesFollowEachOther()
    {
        string said = "";
        Say().Forget();
        Assert.That(_audio.IsVoiceChannelBusy());
        Wait(_word.Seconds - 0.1f);
        Assert.That(said, Is.Empty);
        Wait(0.2f);
        Assert.That(said, Is.EqualTo("once "));
        Assert.That(_audio.IsVoiceChannelBusy(), "the second line");
        _audio.Object.Destroy();
        World.Frame();
        Assert.That(said, Is.EqualTo("once twice "), "nobody waits for ever");

        async Promise Say()
        {
            await _audio.PlayVoiceAsync(_word);
            said += "once ";
            await _audio.PlayVoiceAsync(_word);
            said += "twice ";
            await _audio.PlayVoiceAsync(null);
        }
    }

    [Test]
    public void WhoeverEndsTheWaitEndsTheWords()
    {
        _audio.PlayVoiceAsync(_word).WithToken(out var token).Forget();
        World.Frame();
        token.Cancel();
        World.Frame();
        Assert.That(_audio.IsVoiceChannelBusy(), Is.False);
    }

    [Test]
    public void ChannelsPauseStopAndResumeByThemselves()
    {
        _audio.PlayVoice(_word);
        _audio.PlayFx(_effect);
        _audio.PauseChannel(s_voice);
        Wait(5);
        Assert.That((_audio.IsPlaying(_word), _audio.IsPlaying(_effect)), Is.EqualTo((true, false)));
        _audio.Resume();
        Wait(_word.Seconds - 0.1f);
        Assert.That(_audio.IsPlaying(_word));
        Wait(0.2f);
        Assert.That(_audio.IsPlaying(_word), Is.False);

        _audio.PlayFx(_effect);
        _audio.PlayFx(_effect);
        Assert.That(_audio.Object.Children, Has.Count.EqualTo(3), "the template and two speakers, used again");
        _audio.StopChannel(s_effects);
        Assert.That(_audio.IsPlaying(_effect), Is.False);

        _audio.SetVoiceChannelLocked(true);
        Assert.That(_audio.IsVoiceChannelBusy());
        _audio.Clear();
        Assert.That(_audio.IsVoiceChannelBusy(), Is.False);
    }

    private static void Wait(float seconds) => World.Frames((int)MathF.Round(seconds / 0.02f));
}
