using Utils.Movers;
using Utils.Movers.Core.CameraMove;
using Utils.PointersEvents;
using Velko.Asyncs;

namespace Utils.Motions;

/// <summary>A swipe slides the camera sideways.</summary>
public class MotionListenerMoverX : MotionsListener, IMoverVelocity
{
    private Mover? _mover;

    /// <summary>None: the main camera.</summary>
    [FromScene] public SceneObject? mainCameraTransform;
    [FromScene] public MoverConfig config = new();

    /// <summary>From CreateListener on.</summary>
    public Mover internalMover => _mover ?? throw new InvalidOperationException($"{Object.Name} does not listen yet");

    public Mover mover => internalMover;

    public override IPointerEventsListener? CreateListener()
    {
        if ((mainCameraTransform ?? Camera.Main?.Object) is not { } camera)
        {
            Log.Error(Object.Name + ": unable to locate main camera", this);
            return null;
        }
        return _mover = new Mover(new MoverClientTransformX(camera)) { config = config };
    }

    public void SetListen(bool value) => internalMover.enabled = value;

    public AsyncState MoveTo(float value, float duration) => internalMover.MoveTo(value, duration);

    public void SetTarget(float value, bool animate) => internalMover.SetTarget(value, animate);

    public void SetMoveVelocity(float value) => _mover?.SetMoveVelocity(value);

    public float GetMoveVelocity() => _mover?.GetMoveVelocity() ?? 0;
}
