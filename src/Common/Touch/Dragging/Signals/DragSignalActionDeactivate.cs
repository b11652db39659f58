namespace Utils.Motions.Core.DragDrop.Components.Signals;

/// <summary>The thing is gone, like something eaten.</summary>
public class DragSignalActionDeactivate : DragSignalAction
{
    protected override void OnStartAction() => motionEntry.allowMotion = false;

    protected override void OnAction()
    {
        RemoveSnapping();
        motionEntry.Object.Active = false;
    }
}
