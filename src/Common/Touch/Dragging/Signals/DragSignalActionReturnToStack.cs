using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components.Signals;

/// <summary>The thing goes under a pile that has room for it; it can be touched again when it lies on top.</summary>
public class DragSignalActionReturnToStack : DragSignalAction
{
    [FromScene] public DragSnappingStack? stack;
    [FromScene] public List<DragSnappingStack> optionalStacks = [];

    protected override void OnStartAction() => motionEntry.allowMotion = false;

    protected override void OnAction()
    {
        RemoveSnapping();
        foreach (var pile in optionalStacks.Prepend(stack))
            if (pile == null)
            {
                Log.Error("Null stack for return in " + Object.Name, this);
            }
            else if (pile.CheckEntry(motionEntry))
            {
                pile.AddFirst(motionEntry);
                return;
            }
        Log.Error($"Can't return entry {motionEntry.Object.Name} to any stack", this);
    }
}
