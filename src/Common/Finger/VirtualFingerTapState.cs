using Utils.UI;
using Velko.Asyncs;

namespace Zuraverov.Tutorials.Finger.States;

/// <summary>Taps on something, which may move, until the child has tapped or it has tapped often enough itself.</summary>
public abstract class VirtualFingerTapState : VirtualFingerTriggerState
{
    [FromScene] protected SceneObject fingerTransform;
    private Camera _worldCamera;
    private Frame _canvasRect;
    private SceneObject? _target;
    private int _virtualTapsCount = -1, _virtualTapsCounter;
    private bool _wasClick;

    public void Inject(Camera worldCamera, Frame canvasRect) => (_worldCamera, _canvasRect) = (worldCamera, canvasRect);

    public void OnVirtualTap() => _virtualTapsCounter++;

    protected AsyncChain Tap(SceneObject target, int virtualTapsCount)
    {
        _target = target;
        _wasClick = false;
        _virtualTapsCount = virtualTapsCount;
        _virtualTapsCounter = 0;
        Place(target);
        return Planner.Chain(Object).AddAwait(Poll);
    }

    protected void ReportClick() => _wasClick = true;

    /// <summary>On things of the game; those of the interface have their place already.</summary>
    protected virtual void Place(SceneObject target) =>
        fingerTransform.LocalPosition = CanvasTransformHelper.ShownToCanvas(_worldCamera, _canvasRect, VirtualFinger.MiddleOf(target));

    private void Poll(AsyncStateInfo info)
    {
        // What it pointed at may be gone: then there is nothing to show any more.
        if (_target != null)
            Place(_target);
        info.IsComplete = _target == null || _wasClick || (_virtualTapsCount >= 0 && _virtualTapsCounter >= _virtualTapsCount);
    }
}
