/*
 * Runs the listed actions in array order through their Action method, so a router can hold other
 * routers.
 */
namespace Utils.Motions.Core.DragDrop.Components.Signals;

/// <summary>Several actions in one.</summary>
public class DragSignalsRouter : DragSignalAction
{
    [FromScene] public DragSignalAction[] actions = [];

    protected override void OnAction()
    {
        foreach (var action in actions)
            action.Action();
    }
}
