namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>One trigger as long as the thing is in a hand.</summary>
public class DragDropComponentAnimatorTrigger : DragDropComponent, IMotionEntryDragDropInject
{
    private readonly List<IDragDropComponentTriggersListener> _animators = [];
    private MotionEntryDragDropBase _entry;

    [FromScene] public string dragTrigger = "MainDragLoop";
    [FromScene] public bool returnToDefaultState;

    public void Inject(MotionEntryDragDropBase entry)
    {
        _entry = entry;
        entry.onStart += (_, _) => Begin();
        entry.onMove += (_, _) => Begin();
        entry.onFinish += (_, _) => End();
    }

    public override void Init() => _entry.FindDragDropComponents(_animators);

    private void Begin()
    {
        foreach (var animator in _animators)
        {
            animator.ResetTrigger(animator.GetDefaultTrigger());
            animator.SetTrigger(dragTrigger);
        }
    }

    private void End()
    {
        foreach (var animator in _animators)
            if (returnToDefaultState)
            {
                animator.ResetTrigger(dragTrigger);
                animator.SetTrigger(animator.GetDefaultTrigger());
            }
    }
}
