using Metagame.Audio;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.Sequence;

/// <summary>The washing line with all its places.</summary>
public sealed class DropField : Component
{
    [FromScene] private SocksTierConfig _config;
    [FromScene] private Animator _sequenceAnimator;
    [FromScene] private string _wrongAnimationTriggerName = "Wrong";
    [FromScene] private string _finishAnimationTriggerName = "Finish";
    [FromScene] private string _wiggleAnimationBoolName = "Wiggle";
    [FromScene] private float _delayBetweenSocks = 0.15f;
    [FromScene] private float _delayBeforeGaps = 0.2f;
    [FromScene] private float _wiggleSeconds = 1;
    [FromScene] private float _wigglePauseSeconds = 12;
    [Inject] private SequenceAudioFxService _audioFx;
    private List<DropSock> _drops = [];

    public void Init(string[] sequence)
    {
        if (sequence.Length != _drops.Count)
            throw new InvalidOperationException($"The line has {_drops.Count} places, not {sequence.Length}: {string.Join(' ', sequence)}");
        foreach (var (drop, item) in _drops.Zip(sequence))
        {
            string id = SequenceTask.SockOf(item);
            drop.Init(id, _config.GetSockSprite(id), SequenceTask.IsGap(item));
        }
    }

    public void Show() => Object.Promise(ShowAnimations);

    public void Finish() => _sequenceAnimator.Trigger(_finishAnimationTriggerName);

    public void WrongAnimation() => _sequenceAnimator.Trigger(_wrongAnimationTriggerName);

    /// <summary>Now and then the line moves a little. The first time is now.</summary>
    public void StartWaitingAnimation()
    {
        _sequenceAnimator.Set(_wiggleAnimationBoolName, false);
        Object.Promise(WaitingAnimation);
    }

    /// <summary>The first gap for this sock, or none.</summary>
    public SceneObject? GetDropFieldTransform(string id) => _drops.Find(drop => drop.GetId() == id)?.Object;

    protected override void OnCreated() => _drops = Object.FindAll<DropSock>();

    private async Promise ShowAnimations()
    {
        await ShowOneByOneAsync(_drops.Where(drop => drop.IsCorrect()), 0.1f);
        await Timeline.Delay(_delayBeforeGaps);
        await ShowOneByOneAsync(_drops.Where(drop => !drop.IsCorrect()), _delayBetweenSocks);
    }

    private async Promise ShowOneByOneAsync(IEnumerable<DropSock> drops, float seconds)
    {
        // Every second one is heard, or it would rattle.
        bool isHeard = true;
        foreach (var drop in drops.ToArray())
        {
            drop.Show();
            await Timeline.Delay(seconds);
            if (isHeard)
                _audioFx.PlaySequenceSound();
            isHeard = !isHeard;
        }
    }

    private async Promise WaitingAnimation()
    {
        while (true)
        {
            _sequenceAnimator.Set(_wiggleAnimationBoolName, true);
            await Timeline.Delay(_wiggleSeconds);
            _sequenceAnimator.Set(_wiggleAnimationBoolName, false);
            await Timeline.Delay(_wigglePauseSeconds);
        }
    }
}
