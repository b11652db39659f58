using Quarn.Core;
using Quarn.Core.Asyncs;
using QuarnStates.StateController;
using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop;
using Utils.UI;
using Velko.Asyncs;

namespace Zuraverov.Tutorials.Finger.States;

/// <summary>Takes hold, drags and lets go, once. When it waits for the child, it ends with what the child does.</summary>
public sealed class VirtualFingerWaitDrag : VirtualFingerTriggerState
{
    [FromScene] private float showDuration = 1;
    [FromScene] private float moveDuration = 1;
    [FromScene] private float hideDuration = 1;
    [FromScene] private SceneObject fingerTransform;
    private Camera _worldCamera;
    private Frame _canvasRect;
    private SceneObject? _start, _finish;
    private float _movePosition;

    public void Inject(Camera worldCamera, Frame canvasRect) => (_worldCamera, _canvasRect) = (worldCamera, canvasRect);

    public AsyncChain ShowDrag(SceneObject start, SceneObject finish) => Planner.Chain(Object).AddPromise(() => MoveAsync(start, finish));

    public AsyncChain WaitDrag(WaitDragListArgs args) => Planner.Chain(Object).AddPromise(WaitAsync, args);

    protected override void OnUpdateState(StateEventArgs e)
    {
        base.OnUpdateState(e);
        Place();
    }

    private async Promise WaitAsync(WaitDragListArgs args)
    {
        var answer = new PromiseCompletionSource();
        using var listening = await Listen(args, answer.SetResult).HeldBy(this);
        Func<Promise> show = () => ShowAsync(args), wait = () => answer.promise;
        args.outResult |= await Object.PromiseAny(show, wait) == wait;
    }

    private async Promise ShowAsync(WaitDragListArgs args)
    {
        await MoveAsync(args.start, args.finish);
        // Then it rests until somebody ends it.
        if (args.mode == WaitDragMode.None)
            await new Promise();
    }

    private async Promise MoveAsync(SceneObject start, SceneObject finish)
    {
        (_start, _finish, _movePosition) = (start, finish, 0);
        Place();
        await ShownAsync();
        await Planner.Timeout(showDuration);
        await Tween.Float(() => _movePosition, value => _movePosition = value, 1, moveDuration).Unscaled().ToPromise();
        await Planner.Timeout(hideDuration);
    }

    private void Place()
    {
        if (_start != null && _finish != null)
            fingerTransform.LocalPosition = CanvasTransformHelper.WorldToCanvas(
                _worldCamera, _canvasRect, Vector3.Lerp(VirtualFinger.MiddleOf(_start), VirtualFinger.MiddleOf(_finish), _movePosition));
    }

    private static DisposableCallback Listen(WaitDragListArgs args, Action answer)
    {
        MotionEntryEvent moved = (_, _) => answer();
        DragDropSnappingProjectionEvent left = (_, _) => answer();
        DragDropSnappingEvent removed = (_, _) => answer();
        foreach (var entry in args.entry)
        {
            if (args.mode == WaitDragMode.DragStart)
                entry.onStart += moved;
            if (args.mode == WaitDragMode.DragFinish)
                entry.onFinish += moved;
            if (args.mode != WaitDragMode.LeaveSnapping)
                continue;
            entry.onSnappingLeave += left;
            entry.onSnappingRemove += removed;
        }
        return new DisposableCallback(Leave);

        void Leave()
        {
            foreach (var entry in args.entry.Where(entry => entry != null))
            {
                entry.onStart -= moved;
                entry.onFinish -= moved;
                entry.onSnappingLeave -= left;
                entry.onSnappingRemove -= removed;
            }
        }
    }
}
