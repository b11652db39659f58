using Utils.Motions.Core.PointClick;
using Utils.Motions.Core.PointClick.Components;

namespace Zuraverov.Bathroom.SubGames.EatDigitGame;

/// <summary>The box of digits. Tapped, it lets one out; tapped again at once, two more, and so on.</summary>
public sealed class EatDigitsPacket : Component
{
    private bool _isOpen;

    [FromScene] public Animator animator;
    [FromScene] public MotionEntryPointClick pointClick;
    [FromScene] public PointClickComponentMultiClicker multiClicker;
    [FromScene] public string introTrigger = "DanceLoop", outroTrigger = "EmptyLoop";
    [FromScene] public EatDigitsPool eatDigitsPool;

    public void Intro()
    {
        _isOpen = true;
        animator.Trigger(introTrigger);
        CheckAllowMotion();
    }

    public void Outro()
    {
        _isOpen = false;
        animator.Trigger(outroTrigger);
        foreach (var digit in eatDigitsPool.digits)
            if (!digit.isFree)
                digit.Free(false);
        CheckAllowMotion();
    }

    /// <summary>In the game a tap must bring something. Outside it leads there.</summary>
    public void CheckAllowMotion() => pointClick.motionLocks.Allow(this, !_isOpen || eatDigitsPool.CanSpawn());

    protected override void OnCreated()
    {
        multiClicker.onMultiClick += (_, e) => Spawn(e.clickIndex + 1);
        foreach (var digit in eatDigitsPool.digits)
            digit.onFree += CheckAllowMotion;
    }

    private void Spawn(int count)
    {
        if (!_isOpen)
            return;
        for (int i = 0; i < count && eatDigitsPool.Spawn(); i++) { }
        CheckAllowMotion();
    }
}
