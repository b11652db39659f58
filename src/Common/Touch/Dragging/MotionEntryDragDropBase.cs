using Utils.Motions.Components;
using Utils.Motions.Core.DragDrop.Components;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;
using Utils.PointersEvents;

namespace Utils.Motions.Core.DragDrop;

/// <summary>A body that follows the finger within limits. Who listens may send it elsewhere, as places do.</summary>
[Needs(typeof(Body))]
public abstract partial class MotionEntryDragDropBase : MotionEntry
{
    private const float FarOutside = 1;

    private readonly ProjectionEventArgs _projectionEventArgs = new();

    private MotionProjectionFactory _motionProjectionFactory;
    private LerpMoveService _lerpMoveService;
    private IMotionLimitsReference _limits;
    private IDragJointFactory _dragJointFactory;
    private IMotionInitStatus? _initStatusInject;
    private EntryColliders _colliders;
    private DragDropRigidbodyModifier _rigidbodyModifier;
    private DragJoint _visualOffset;
    private LerpJoint<Vector3> _scaleJoint;
    private DragDropComponent[] _components = [];
    private DragSnapPointFilterBase[] _snapPointFilters = [];
    private Vector3 _handPosition, _handVelocity;
    private int _brutalApplyDragJoint;

    [FromScene] public DragDropAttributes attributes;
    [FromScene] public DragEntryCategory? category;
    [FromScene] public DragEntryCategory[] categories = [];

    /// <summary>What places take hold of. None: the object's own point.</summary>
    [FromScene] public SceneObject? snapPoint;
    [FromScene] public bool allowSnap = true;

    /// <summary>How high it is lifted.</summary>
    [FromScene] public float moveOffset = 0.1f;

    /// <summary>How much of that is left over a place.</summary>
    [FromScene] public float scaleOffsetOnSnap = 1;
    [FromScene] public float scaleJointK = 15;

    /// <summary>The share of the way that it goes with the hand in each frame at once, as far as it pushes nothing. The physics do the rest.</summary>
    [FromScene] public float followShare = 0.7f;
    [FromScene] public bool debugMessages;
    [FromScene] public MotionSoundDragDrop? sounds;

    /// <summary>Steps in which it is brought to the finger by force, while the view slides.</summary>
    [FromScene] public int _brutalApplyDragJointMin = 2, _brutalApplyDragJointMax = 10;

    /// <summary>Once for each event of the finger.</summary>
    public event ProjectionEvent? onProjection;

    /// <summary>The place that holds it.</summary>
    public DragSnappingBase? snapping { get; private set; }

    public LocksDragEntry locks { get; } = new();

    public bool isDrag => locks.HasLock(DragEntryLocks.Drag);

    public bool isMove => locks.HasLock(DragEntryLocks.Move);

    public override bool isBusy => isMove;

    public Body rigidbodyInstance { get; private set; }

    public SceneObject transformInstance => Object;

    public IMotionProjection projection { get; private set; }

    public IDragJoint dragJoint { get; set; }

    public IDragRotationJoint dragRotationJoint { get; set; }

    public Vector3 originScale { get; private set; }

    public Quaternion originRotation { get; private set; }

    /// <summary>In the hand it goes there smoothly, else at once.</summary>
    public Vector3 rigidbodyPosition
    {
        get => Object.Position;
        set
        {
            if (dragJoint.isActive)
                dragJoint.SetTarget(value);
            else
                _rigidbodyModifier.position = value;
        }
    }

    public Quaternion rigidbodyRotation
    {
        get => Object.Rotation;
        set
        {
            if (dragRotationJoint.isActive)
                dragRotationJoint.SetTarget(value);
            else
                _rigidbodyModifier.rotation = value;
        }
    }

    public void Inject(MotionProjectionFactory motionProjectionFactory, IDragJointFactory dragJointFactory, IMotionLimitsReference limits,
        LerpMoveService lerpMoveService, IMotionInitStatus initStatus)
    {
        _motionProjectionFactory = motionProjectionFactory;
        _dragJointFactory = dragJointFactory;
        _limits = limits;
        _lerpMoveService = lerpMoveService;
        _initStatusInject = initStatus;
    }

    public override void Init()
    {
        base.Init();
        _snapPointFilters = snapPoint != null ? [.. snapPoint.GetAll<DragSnapPointFilterBase>()] : [];
        rigidbodyInstance = Object.Get<Body>()!;
        _colliders = new EntryColliders(Object.FindAll<Collider>());
        _rigidbodyModifier = new DragDropRigidbodyModifier(rigidbodyInstance, _colliders);
        projection = _motionProjectionFactory.Create(_colliders);
        if (rigidbodyInstance.Frozen.HasFlag(Axes.MoveZ))
            projection.raycaster = new MotionProjectionRaycasterDepth(Object);
        locks.onChanged += OnLockChanged;
        (originRotation, originScale) = (Object.Rotation, Object.LocalScale);
        _visualOffset = new DragJoint(_lerpMoveService, new LerpClient<Vector3>(Vector3.Zero));
        dragJoint = _dragJointFactory.Create(rigidbodyInstance);
        dragRotationJoint = _dragJointFactory.CreateRotation(rigidbodyInstance);
        _scaleJoint = _lerpMoveService.AddJoint(new LerpClientScaleTransform(Object));
        _scaleJoint.config.k = scaleJointK;
        _scaleJoint.enabled = Has(DragDropAttributes.ScaleJoint);

        _components = [.. Object.FindAll<DragDropComponent>()];
        var injector = new DragDropComponentInjector(this, locks, _initStatusInject);
        foreach (var component in _components)
            injector.Inject(component);
        foreach (var component in _components)
            component.Init();
    }

    /// <summary>Puts it there, at rest.</summary>
    public void SnapRigidbodyPosition(Vector3 position)
    {
        if (rigidbodyInstance.Kinematic)
            rigidbodyPosition = position;
        _rigidbodyModifier.position = position;
    }

    public void SnapRigidbodyRotation(Quaternion rotation) => _rigidbodyModifier.rotation = rotation;

    /// <summary>The point by which that place takes it.</summary>
    public SnapTransform GetSnapPoint(DragSnappingBase snapping)
    {
        foreach (var filter in _snapPointFilters)
            if (filter.GetSnapPoint(snapping) is { transform: not null } found)
                return new SnapTransform(found.transform, found.useRotation || Has(DragDropAttributes.UseSnapPointRotation), Has(DragDropAttributes.UseSnapPointScale));
        return new SnapTransform(snapPoint, Has(DragDropAttributes.UseSnapPointRotation), Has(DragDropAttributes.UseSnapPointScale));
    }

    public bool HasCategory(DragEntryCategory? category) => category != null && (category == this.category || categories.Contains(category));

    /// <summary>Whether its limits let it lie in such a place.</summary>
    public bool CheckSnappingBounds(Bounds bounds) => _limits?.value is not { } limits || limits == null || limits.CheckSnappingBounds(bounds);

    /// <summary>For kinds that refuse some places.</summary>
    public virtual bool CheckSnapping(DragSnappingBase snapping) => true;

    /// <summary>Puts it back if it is far outside its limits.</summary>
    public void KeepInside()
    {
        if (isDrag || rigidbodyInstance.Kinematic)
            return;
        var back = WayInside();
        if (back.LengthSquared() > FarOutside * FarOutside)
            _rigidbodyModifier.position += back;
    }

    public void ApplyOriginRotation() => rigidbodyRotation = originRotation;

    public void ApplyOriginScale() => ApplyScale(originScale);

    public void ApplyScale(Vector3 scale)
    {
        if (Has(DragDropAttributes.ScaleJoint))
            _scaleJoint.SetTargetPosition(scale);
        else
            Object.LocalScale = scale;
    }

    public void ApplyScaleJoint() => _scaleJoint.Apply();

    public void ZeroScale() => Object.LocalScale = Vector3.Zero;

    /// <summary>The view slides: from now on it must not stay behind the finger.</summary>
    public void QueryBrutalApplyDragJoint()
    {
        if (snapping != null)
            _brutalApplyDragJoint = 0;
        else if (_brutalApplyDragJoint <= _brutalApplyDragJointMin)
            _brutalApplyDragJoint = _brutalApplyDragJointMax;
    }

    public void CancelBrutalApplyDragJoint() => _brutalApplyDragJoint = 0;

    public T? FindDragDropComponent<T>(Predicate<T>? filter = null) where T : class
    {
        foreach (var component in _components)
            if (component is T found && (filter == null || filter(found)))
                return found;
        return null;
    }

    public void FindDragDropComponents<T>(List<T> list) where T : class
    {
        list.Clear();
        foreach (var component in _components)
            if (component is T found)
                list.Add(found);
    }

    public void DebugMessage(string text)
    {
        if (debugMessages)
            Log.Info($"{Clock.Frame:0000} {Object.Name} {text}", this);
    }

    protected virtual void OnProjection(ProjectionEventArgs args) { }

    protected override void OnMotion(PointerEvent e) => projection.ListenPointerEvent(new MotionProjectionEventArgs(
        Object.Position - _visualOffset.clientPosition, Has(DragDropAttributes.SnapToFloor), Has(DragDropAttributes.SnapToCursor), e));

    protected override void OnStart(PointerEvent e)
    {
        locks.Add(DragEntryLocks.Drag);
        dragJoint.Activate();
        if (Has(DragDropAttributes.RotationJoint))
            dragRotationJoint.Activate();
        if (Has(DragDropAttributes.ScaleJoint))
            _scaleJoint.enabled = true;
        _colliders.SetCollisionsEnabled(_limits.value.colliders, false);
        _visualOffset.SetTarget(Vector3.UnitY * moveOffset);
        _visualOffset.Activate();
        (_handPosition, _handVelocity) = (Object.Position, Vector3.Zero);
        ApplyPosition(e);
        DebugMessage("start");
        MotionReports.ReportMotion(Object.Name, e.type.ToString());
    }

    protected override void OnHandle(PointerEvent e) => Follow(e, "handle");

    protected override void OnMove(PointerEvent e) => Follow(e, "move");

    protected override void OnIdle(PointerEvent e) => Follow(e, "idle");

    protected override void OnFinish(PointerEvent e)
    {
        bool isInHand = IsInHand;
        locks.Remove(DragEntryLocks.Drag);
        dragJoint.Terminate(TerminateFlags.None);
        if (isInHand)
            Throw();
        dragRotationJoint.Terminate(TerminateFlags.None);
        _colliders.SetCollisionsEnabled(_limits.value.colliders, true);
        _visualOffset.SetTarget(Vector3.Zero);
        ApplyPosition(e);
        DebugMessage("finish");
        MotionReports.ReportMotion(Object.Name, e.type.ToString());
    }

    // What it does decides whether it collides, and whether it moves freely.
    protected virtual void OnLockChanged(int prevMask, int newMask, int value)
    {
        bool isHeld = locks.HasLock(DragEntryLocks.SnappingApply) || locks.HasLock(DragEntryLocks.SnappingMove);
        bool isLocked = isMove || isHeld && !isDrag;
        _rigidbodyModifier.SetDetectCollisions(isLocked || !isDrag || !isHeld && Has(DragDropAttributes.CollisionsOnDrag));
        _rigidbodyModifier.SetKinematicTrigger(isLocked);
    }

    private bool Has(DragDropAttributes attribute) => (attributes & attribute) != 0;

    private Vector3 WayInside() => rigidbodyInstance.Free(_limits.value.Limit(Object.Position, Vector3.Zero) - Object.Position);

    private bool IsInHand => dragJoint.isActive && !rigidbodyInstance.Kinematic;

    private void Follow(Vector3 position)
    {
        dragJoint.SetTarget(position);
        if (!IsInHand)
            return;
        if (Clock.Delta > 0)
            _handVelocity = Vector3.Lerp(_handVelocity, (position - _handPosition) / Clock.Delta, 0.5f);
        _handPosition = position;
        // Into places it may also go deeper.
        var way = (snapping != null ? position - Object.Position : rigidbodyInstance.Free(position - Object.Position)) * followShare;
        Object.Position += rigidbodyInstance.Collides ? way * _colliders.FreeWay(way) : way;
    }

    // It flies on as fast as the hand was.
    private void Throw()
    {
        float limit = _lerpMoveService.velocityJointConfig.terminateVelocityLimit, speed = _handVelocity.Length();
        rigidbodyInstance.Velocity = speed > limit ? _handVelocity * (limit / speed) : _handVelocity;
    }

    private void Follow(PointerEvent e, string message)
    {
        ApplyPosition(e);
        DebugMessage(message);
    }

    private void ApplyPosition(PointerEvent e)
    {
        var args = _projectionEventArgs;
        (args.allowSnap, args.allowOffset) = (true, true);
        (args.type, args.originRay, args.ray) = (e.type, e.ray, projection.ray);
        (args.targetPosition, args.projectionOrigin) = (projection.projection, projection.projectionOrigin);
        args.targetRotation = Has(DragDropAttributes.OriginRotationOnDrag) ? originRotation
            : Has(DragDropAttributes.RotationJoint) && dragRotationJoint.isActive ? dragRotationJoint.targetPosition : Object.Rotation;
        args.targetScale = Has(DragDropAttributes.OriginScaleOnDrag) ? originScale
            : Has(DragDropAttributes.ScaleJoint) ? _scaleJoint.target.lerpPosition : Object.LocalScale;
        OnProjection(args);
        onProjection?.Invoke(this, args);

        var position = args.targetPosition;
        if (args.allowOffset)
            position += _visualOffset.clientPosition * (locks.HasLock(DragEntryLocks.SnappingMove) ? scaleOffsetOnSnap : 1);
        if (Has(DragDropAttributes.RotationJoint))
            dragRotationJoint.SetTarget(args.targetRotation);
        else
            Object.Rotation = args.targetRotation;
        if (dragJoint.isActive)
            Follow(position);
        else if (!rigidbodyInstance.Kinematic && WayInside() is var back && back != Vector3.Zero)
            _rigidbodyModifier.position += back;
        BrutalApplyDragJoint();
        ApplyScale(args.targetScale);
    }

    private void BrutalApplyDragJoint()
    {
        if (_brutalApplyDragJoint < 1)
            return;
        float t = Math.Clamp((float)(_brutalApplyDragJointMax - _brutalApplyDragJoint) / _brutalApplyDragJointMin, 0, 1);
        _rigidbodyModifier.position += rigidbodyInstance.Free(dragJoint.targetPosition - Object.Position) * t;
        _brutalApplyDragJoint--;
    }
}
