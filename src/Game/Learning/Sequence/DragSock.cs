using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Sequence;

/// <summary>A washed sock. Dropped anywhere but on its gap, it flies back into the tub.</summary>
public sealed class DragSock : LooseThing
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private SceneObject _middle;
    [FromScene] private DragField _dragField;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _hangSeconds = 0.2f;
    [Inject] private IEventBus _eventBus;
    private string _id = "";

    /// <summary>Where a finger holds it best.</summary>
    public SceneObject Middle => _middle;

    public string GetId() => _id;

    public void Init(string id, Sprite sprite) => (_id, _spriteRenderer.Sprite) = (id, sprite);

    public void Show() => Animator.Trigger("Show");

    public void Bounce()
    {
        if (!IsBlocked && !IsDragged)
            Animator.Trigger("Bounce");
    }

    /// <summary>It hangs on the line from now on.</summary>
    public void Correct(SceneObject dropTransform, SceneObject target)
    {
        IsBlocked = true;
        _dragField.SetTouchable(true);
        Object.MoveTo(dropTransform);
        // The line swings meanwhile.
        Tween.Turn(Object, Vector3.Zero, _hangSeconds, local: true);
        Tween.Turn(_spriteRenderer.Object, target.LocalAngles, _hangSeconds, local: true);
        Tween.Move(Object, Vector3.Transform(target.Position, dropTransform.ToLocal), _hangSeconds, local: true).Completed += () => Animator.Trigger("Bounce");
    }

    protected override void OnTouched() => _speaker.Play();

    protected override void OnTaken()
    {
        // One at a time, however many fingers there are.
        _dragField.SetTouchable(false);
        _eventBus.Send(new SequenceDragBusEvent(_id, this));
    }

    protected override void OnReleased()
    {
        base.OnReleased();
        _dragField.SetTouchable(true);
    }
}
