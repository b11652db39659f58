using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Sets triggers when the thing is taken, comes over a place, leaves it, lies in it or is let go.</summary>
public class DragDropComponentAnimations : DragDropComponent, IMotionEntryDragDropInject
{
    private DragSnappingBase? _snapping;

    [FromScene] public Animator animatorComponent;

    /// <summary>Only with these places; without any with all.</summary>
    [FromScene] public DragSnappingBase[] animationTargets = [];
    [FromScene] public DragSnappingBase[] animationExceptions = [];

    /// <summary>When it is let go the key of "apply" counts, when a place takes it that of "finish": files rely on it.</summary>
    [FromScene] public string startAnimKey = "", snappingApplyAnimKey = "", enterSnappingAnimKey = "", leaveSnappingAnimKey = "", finishSnappingAnimKey = "";

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) => Play(startAnimKey);
        entry.onFinish += (_, _) => Play(snappingApplyAnimKey);
        entry.onSnappingEnter += (_, e) =>
        {
            _snapping = e.snapping;
            Play(enterSnappingAnimKey);
        };
        entry.onSnappingLeave += (_, _) =>
        {
            Play(leaveSnappingAnimKey);
            _snapping = null;
        };
        entry.onSnappingApply += (_, _) => Play(finishSnappingAnimKey);
    }

    private void Play(string key)
    {
        if (!string.IsNullOrWhiteSpace(key) && !animationExceptions.Contains(_snapping) && (animationTargets.Length == 0 || animationTargets.Contains(_snapping)))
            animatorComponent.Trigger(key);
    }
}
