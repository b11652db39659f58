using Utils.Motions.Core.PointClick;
using Utils.Motions.Core.PointClick.Components;

namespace Zuraverov.Common.Clicks;

/// <summary>Opens and closes windows by a tap on the thing beside it.</summary>
public sealed class WindowComponent : PointClickComponent, IPointClickInject
{
    private MotionEntryPointClick _entry;

    [FromScene] public string parameterName = "isOpen";
    [FromScene] public List<Animator> animators = [];
    [FromScene] public WindowsRouter router;

    public void Inject(MotionEntryPointClick entry) => _entry = entry;

    public override void Init()
    {
        base.Init();
        ApplyOpen();
        _entry.onClick += (_, _) => router.Toggle();
        router.onOpenChanged += (_, _) => ApplyOpen();
    }

    public void ApplyOpen() => animators.ForEach(animator => animator.Set(parameterName, router.isWindowOpen));
}
