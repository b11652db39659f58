using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace Utils.Motions;

/// <summary>One object that follows another, as a toy does the shelf on which it lies.</summary>
public class Binding
{
    private IBindingEntry? _bindingEntry;
    private IBindingTarget? _bindingTarget;
    private IBindingLock? _bindingLock;
    private LerpJoint<Vector3>? _lerpJoint;

    public SceneObject entry;
    public SceneObject target;
    public BindingStatus status;

    internal void Start()
    {
        _bindingEntry = entry.Get<IBindingEntry>();
        _bindingLock = entry.Get<IBindingLock>();
        _bindingTarget = target.Get<IBindingTarget>();
        _lerpJoint = LerpMover.AddJoint(new LerpClientTransform(entry));
    }

    internal void Update()
    {
        if (_bindingTarget?.GetBindingTarget(entry) is not { } place)
            return;
        if (status.HasFlag(BindingStatus.Position))
            _lerpJoint!.SetTargetPosition(place.Position);
        if (status.HasFlag(BindingStatus.Position | BindingStatus.Strict))
            _lerpJoint!.Apply();
        if (status.HasFlag(BindingStatus.Rotation))
            entry.Rotation = place.Rotation;
        _bindingEntry?.ApplyTransform(place);
        _bindingLock?.AddBindingLock();
    }

    internal void End()
    {
        if (entry != null)
            _bindingLock?.RemoveBindingLock();
        _lerpJoint?.Terminate();
    }
}
