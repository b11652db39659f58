using Utils.Motions.Core.DragDrop;
using Utils.Tweens;
using Velko.Asyncs;

namespace Zuraverov.Subgames.Sorting;

/// <summary>Toys hop out of the shelf to where they wait for the child, one after the other, and back into it.</summary>
public sealed class SortingAnimation : Component
{
    private readonly List<AsyncChain> _flights = [];

    [FromScene] public SceneObject[] finishPositions = [];
    [FromScene] private float _elementMoveDuration = 0.5f;
    [FromScene] private float _elementDelay = 0.1f;
    [FromScene] private float _jumpHeight = 0.8f;

    public void Show(List<MotionEntryDragDrop> items, Action<MotionEntryDragDrop> onShowFinished)
    {
        Stop();
        for (int i = 0; i < items.Count; i++)
            MoveToPoint(items[i], finishPositions[i % finishPositions.Length].Position, i, onShowFinished);
    }

    /// <summary>Each to its own place, which has taken it already.</summary>
    public void Hide(List<MotionEntryDragDrop> items, Func<MotionEntryDragDrop, Vector3> startPosition, Action<MotionEntryDragDrop> onHideFinished)
    {
        for (int i = 0; i < items.Count; i++)
            MoveToPoint(items[i], startPosition(items[i]), i, onHideFinished);
    }

    /// <summary>The child may leave while they still fly.</summary>
    public void Stop()
    {
        _flights.ForEach(flight => flight.Terminate());
        _flights.Clear();
    }

    private void MoveToPoint(MotionEntryDragDrop item, Vector3 place, int turn, Action<MotionEntryDragDrop> onComplete)
    {
        // Until it is there it doesn't fall, and no finger takes it.
        item.locks.Add(DragEntryLocks.Move);
        _flights.Add(Planner.Chain(item.Object).AddTimeout(_elementDelay * turn)
            .AddTween(() => new JumpTween(item.rigidbodyInstance, place, _jumpHeight).Do(_elementMoveDuration, Ease.InOutSine))
            .AddAction(item.locks.Remove, DragEntryLocks.Move, CommandAttributes.InvokeOnTerminate)
            .AddAction(onComplete, item));
    }
}
