using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;
using Utils.Motions.Core.PointClick;

namespace Zuraverov.Subgames.Calendar;

/// <summary>A leaf of the calendar. Torn off, it flutters down, and the calendar says its day.</summary>
public sealed class CalendarListController : Component
{
    [FromScene] public DayOfWeek dayId;
    [FromScene] public MotionEntryPointClick motionEntryPointClick;
    [FromScene] private Animator _animator;
    [FromScene] private Term _daySound;

    /// <summary>Seconds from the tear to the voice, and from there to the next leaf.</summary>
    [FromScene] private float _soundDelayTime = 0.3f, _animTime = 1.2f;
    [Inject] private QuarnAudio _quarnAudio;

    public async Promise StartAnim()
    {
        _animator.Trigger("Start");
        await Timeline.Delay(_soundDelayTime);
        _quarnAudio.Say(_daySound);
        await Timeline.Delay(_animTime);
    }

    /// <summary>Whole again, somewhere below the others.</summary>
    public void Renew() => _animator.Trigger("Renew");
}
