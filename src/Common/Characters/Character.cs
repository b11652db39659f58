using Quarn.Audio;
using Quarn.Core;
using Quarn.Core.Asyncs;

/// <summary>A living figure: it breathes, blinks, and waves to whoever taps it.</summary>
public sealed class Character : Component, IClickable
{
    [FromScene] private Animator _animator;
    [FromScene] private RangeFloat _blinkPauseSeconds = new(2, 5);
    /// <summary>Whoever only looks on can't be touched, and shows it: without white edges.</summary>
    [FromScene] private bool _greets = true;
    [FromScene] private List<SceneObject> _edges = [];
    /// <summary>Its mouth moves with all that is spoken: it is the one who asks and praises in its scene.</summary>
    [FromScene] private bool _speaks;
    [FromScene] private Speaker _speaker;
    [Inject(Optional = true)] private QuarnAudio? _quarnAudio;
    private bool _isSpeaking;

    public void OnPointerClick(Pointer pointer)
    {
        if (!_greets)
            return;
        _speaker.Play();
        WaveAsync().Forget();
    }

    public Promise HopAsync() => PlayAsync("Hop");

    /// <summary>Both arms up and two hops.</summary>
    public Promise CheerAsync() => PlayAsync("Cheer");

    /// <summary>"Not that one", smiling.</summary>
    public Promise RefuseAsync() => PlayAsync("Refuse");

    /// <summary>What is eaten has to be at the mouth after 0.4 s.</summary>
    public Promise EatAsync() => PlayAsync("Eat");

    public Promise WaveAsync() => PlayAsync("Wave", "Arms");

    /// <summary>Also while the game stands still for a joke.</summary>
    public async Promise LaughAsync()
    {
        _animator.Unscaled = true;
        await PlayAsync("Laugh");
        _animator.Unscaled = false;
    }

    protected override void OnCreated()
    {
        // Everybody breathes at his own time.
        _animator.Play("Breathe", at: Dice.Float(0, 1));
        Object.Promise(BlinkAsync);
        foreach (var edge in _edges)
            edge.Active = _greets;
    }

    protected override void OnFrame()
    {
        bool isSpeaking = _speaks && _quarnAudio != null && _quarnAudio.IsVoiceChannelBusy();
        if (isSpeaking == _isSpeaking)
            return;
        _isSpeaking = isSpeaking;
        _animator.Set("Speaking", isSpeaking);
    }

    private async Promise PlayAsync(string motion, string layer = "Base")
    {
        int place = _animator.Layer(layer);
        _animator.Trigger(motion);
        // The same motion may still be under way: it ends first.
        await _animator.WaitStateEnterAsync(motion, place);
        await _animator.WaitStateFinishAsync(motion, place);
    }

    private async Promise BlinkAsync()
    {
        while (true)
        {
            await Timeline.Delay(_blinkPauseSeconds.Random());
            _animator.Trigger("Blink");
        }
    }
}
