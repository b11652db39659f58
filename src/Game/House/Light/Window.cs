using Utils.Motions.Core.PointClick;
using Utils.PointersEvents;

namespace Zuraverov.Common.Clicks;

/// <summary>A window that opens and closes by a tap.</summary>
public sealed class Window : MotionEntryPointClick
{
    [FromScene] public string animationKey = "open";
    [FromScene] public WindowsRouter router;
    [FromScene] public Animator animator;

    protected override void OnClick(PointerEvent e)
    {
        base.OnClick(e);
        router.Toggle();
    }

    protected override void OnFrame() => animator.Set(animationKey, router.isWindowOpen);
}
