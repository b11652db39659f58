using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Things;

/// <summary>On a thing that can be carried: whoever only taps it gets an answer.</summary>
public sealed class TapAnswer : DragDropComponent, IMotionEntryDragDropInject
{
    private Vector3 _place;

    /// <summary>Carried farther, it was no tap.</summary>
    [FromScene] public float farthest = 0.35f;

    /// <summary>How it moves.</summary>
    [FromScene] public string trigger = "Bounce";
    [FromScene] public Animator animator;
    [FromScene] public Speaker speaker;
    [FromScene] public Particles? puff;

    public event Action? onTap;

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) => _place = Object.Position;
        entry.onFinish += (_, _) =>
        {
            if (Vector3.Distance(Object.Position, _place) <= farthest)
                Answer();
        };
    }

    private void Answer()
    {
        animator.Trigger(trigger);
        speaker.Play();
        if (puff != null)
            puff.Play();
        onTap?.Invoke();
    }
}
