/*
 * Fires one animator trigger, "Run" unless the scene sets another, when the action runs.
 */
namespace Utils.Motions.Core.DragDrop.Components.Signals;

public class DragSignalRunAnimation : DragSignalAction
{
    [FromScene] public Animator animator;
    [FromScene] public string trigger = "Run";

    protected override void OnAction() => animator.Trigger(trigger);
}
