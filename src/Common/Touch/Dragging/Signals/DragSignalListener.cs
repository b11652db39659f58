using QuarnStates.Signals;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components.Signals;

/// <summary>Does something at the signals of places that the thing comes to.</summary>
public class DragSignalListener : DragDropComponent, ISignalListener
{
    [FromScene] public List<QuarnSignal> signals = [];
    [FromScene] public List<DragSignalAction> actions = [];

    public void ListenSignal(QuarnSignal signal)
    {
        if (signals.Contains(signal))
            foreach (var action in actions)
                action.Action();
    }
}
