using Utils.Fx;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Zuraverov.Bathroom.SubGames.EatDigitGame;

[Flags]
public enum CharacterTriggers { None = 0, Idle = 1, Mouth = 2, Eat = 3 }

/// <summary>Who eats the digits: opens the mouth for whatever comes near, and takes on the colour of what was eaten.</summary>
public sealed class EatDigitCharacter : Component
{
    private CharacterTriggers _triggers;
    private Color _eatFxColor = new(1, 0, 0);

    [FromScene] public Animator animator;

    /// <summary>The mouth.</summary>
    [FromScene] public DragSnappingPoint eatTarget;
    [FromScene] public FxSimpleController eatFx;
    [FromScene] public string mouthTrigger = "Mouth", idleTrigger = "Idle", eatTrigger = "Eat";
    [FromScene] public Speaker eatSound;

    /// <summary>Seconds until it chews.</summary>
    [FromScene] public float eatSoundDelay = 0.3f;

    /// <summary>Takes the colour, too.</summary>
    [FromScene] private Picture _water;

    protected override void OnCreated()
    {
        eatTarget.onSnappingEnter += (_, _) => Plan(CharacterTriggers.Mouth);
        eatTarget.onSnappingLeave += (_, _) => Plan(CharacterTriggers.Idle);
        eatTarget.onSnappingFinish += (_, e) =>
        {
            Plan(CharacterTriggers.Eat);
            if (e.entry.Object.Get<EatDigit>() is { } digit)
                _eatFxColor = digit.modelColor;
            else
                Log.Error("[EatDigitCharacter][OnSnappingFinish] fail to get EatDigit from sender", this);
        };
    }

    protected override void OnFrame()
    {
        if (_triggers == CharacterTriggers.None)
            return;
        if (_triggers == CharacterTriggers.Eat)
            Eat();
        else
            animator.Trigger(_triggers == CharacterTriggers.Idle ? idleTrigger : mouthTrigger);
        _triggers = CharacterTriggers.None;
    }

    // Two hands may take turns at the mouth in one frame: what came last counts, but a bite before all.
    private void Plan(CharacterTriggers trigger)
    {
        if (_triggers != CharacterTriggers.Eat)
            _triggers = trigger;
    }

    private void Eat()
    {
        animator.Trigger(eatTrigger);
        eatSound.Play(eatSoundDelay);
        eatFx.SetStartDelay(eatSoundDelay);
        eatFx.SetRootAndApplyNewScheme(_eatFxColor);
        eatFx.Play();
        Tween.Tint(_water, _eatFxColor, eatSoundDelay);
    }
}
