using Utils.Movers.Core.LerpMove;

namespace Utils.Motions.Core.DragDrop;

/// <summary>Each time it is activated it asks the mover for a new joint.</summary>
public abstract class DragJointBase<T> : IDragJoint<T>
{
    private readonly LerpClient<T> _ownTarget;
    private ILerpClient<T> _target;
    private LerpJointBase<T>? _joint;

    protected DragJointBase(T start) => _target = _ownTarget = new LerpClient<T>(start);

    public event Action? onFinish;

    public event Action? onEqual;

    public T targetPosition => _target.lerpPosition;

    public bool isActive { get; private set; }

    public void SetTarget(T value)
    {
        _ownTarget.lerpPosition = value;
        Follow(_ownTarget);
    }

    public void SetTarget(ILerpClient<T> client) => Follow(client);

    public void Activate()
    {
        if (isActive)
            return;
        isActive = true;
        _joint?.Terminate();
        Join();
    }

    public void Terminate(TerminateFlags flags)
    {
        if (!isActive)
            return;
        isActive = false;
        _joint?.Terminate(flags);
        _joint = null;
    }

    public virtual void Remove() { }

    protected abstract LerpJointBase<T> AddJoint(ILerpClient<T> target);

    protected void RemoveJoint()
    {
        if (!isActive)
            return;
        isActive = false;
        _joint?.Remove();
        _joint = null;
    }

    private void Follow(ILerpClient<T> target)
    {
        if (ReferenceEquals(_target, target))
            return;
        _target = target;
        if (isActive)
            Join();
    }

    private void Join()
    {
        _joint = AddJoint(_target);
        _joint.onFinish += () => onFinish?.Invoke();
        _joint.onEqual += () => onEqual?.Invoke();
    }
}
