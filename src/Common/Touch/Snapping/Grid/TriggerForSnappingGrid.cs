using CoreUtils.Core.Triggers;
using Utils.Core;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>Shows by an animator whether a grid is empty.</summary>
public class TriggerForSnappingGrid : SnappingComponent
{
    private TriggersAdapter _triggersAdapter;
    private bool? _isEmpty;

    [FromScene] public DragSnappingGrid dragSnappingGrid;
    [FromScene] public AnimatorTriggersAdapter animatorTriggersAdapter;
    [FromScene] public bool ignoreEqualTriggers;

    /// <summary>Only at a change, not in every step.</summary>
    [FromScene] public bool reportOnSnappingChanged;
    [FromScene] public string fullGridTrigger = "", emptyGridTrigger = "";

    public override void Init()
    {
        dragSnappingGrid.onSnappingApply += (_, _) => Check();
        dragSnappingGrid.onSnappingRemove += (_, _) => Check();
        _triggersAdapter = TriggersAdapter.FromAnimator(animatorTriggersAdapter);
    }

    private void Check()
    {
        bool isEmpty = dragSnappingGrid.IsEmpty();
        if (reportOnSnappingChanged && _isEmpty == isEmpty)
            return;
        _isEmpty = isEmpty;
        _triggersAdapter.PlanTriggers(isEmpty ? emptyGridTrigger : fullGridTrigger, ignoreEqualTriggers);
    }
}
