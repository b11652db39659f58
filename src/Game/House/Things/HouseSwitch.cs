using Utils.Motions.Core.PointClick;
using Utils.PointersEvents;

namespace Zuraverov.Things;

/// <summary>Each tap opens or shuts it, or sets it going and stops it. How that looks, its animator knows.</summary>
public abstract class HouseSwitch : MotionEntryPointClick
{
    private Tween? _closing;

    [FromScene] public string animationKey = "open";
    [FromScene] public Animator animator;

    /// <summary>Heard and seen while it is open.</summary>
    [FromScene] public Speaker? speaker;
    [FromScene] public Particles? particles;

    /// <summary>Seconds until it shuts by itself; 0: never.</summary>
    [FromScene] public float closingTimer;

    public bool IsOpen() => animator.Get<bool>(animationKey);

    protected override void OnClick(PointerEvent e) => Set(!IsOpen());

    protected virtual void Set(bool open)
    {
        _closing?.Kill();
        animator.Set(animationKey, open);
        if (open)
        {
            speaker?.Play();
            particles?.Play();
            if (closingTimer > 0)
                _closing = Tween.Line().Wait(closingTimer).Call(() => Set(false));
        }
        else
        {
            speaker?.Stop();
            particles?.Stop();
        }
    }

    protected override void OnDestroyed()
    {
        _closing?.Kill();
        base.OnDestroyed();
    }
}
