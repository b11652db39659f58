using QuarnStates.StateController;
using Utils.UI;
using Velko.Asyncs;

namespace Zuraverov.Tutorials.Finger.States;

/// <summary>Takes hold, drags and lets go, once.</summary>
public sealed class VirtualShowDrag : VirtualFingerTriggerState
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

    public AsyncChain ShowDrag(SceneObject start, SceneObject finish)
    {
        (_start, _finish) = (start, finish);
        _movePosition = 0;
        Place();
        return Planner.Chain(Object)
            .AddTimeout(showDuration)
            .AddTween(() => Tween.Float(() => _movePosition, value => _movePosition = value, 1, moveDuration).Unscaled())
            .AddTimeout(hideDuration);
    }

    protected override void OnUpdateState(StateEventArgs e) => Place();

    private void Place()
    {
        if (_start != null && _finish != null)
            fingerTransform.LocalPosition = CanvasTransformHelper.WorldToCanvas(
                _worldCamera, _canvasRect, Vector3.Lerp(_start.Position, _finish.Position, _movePosition));
    }
}
