using Utils.Core;
using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;
using Utils.PointersEvents;

namespace Utils.Motions.Core.DragDrop;

/// <summary>An older kind of thing to drag: it looks for a target under the finger and binds itself to it. New things use MotionEntryDragDrop.</summary>
[Needs(typeof(Body))]
public class MotionEntryDragDropLegacy : MotionEntry, IBindingLock, IBrutalInjection
{
    private const float RiseSeconds = 0.3f, TurnSeconds = 0.1f, LongestRay = 10;

    private readonly HashSet<object> _locks = [];
    private readonly object _moveLock = new(), _dragLock = new(), _userLock = new(), _bindingLock = new();
    private MotionRaycaster? _motionRaycaster;
    private MotionLimitsBase _limits;
    private BindingManager? _bindings;
    private IRaycaster _raycaster;
    private DragDropTargetsFilter? _targetsFilter;
    private EntryColliders _colliders;
    private Body _rigidbody;
    private LerpClientTransform _lerpClient;
    private LerpJoint<Vector3>? _lerpJoint, _moveJoint;
    private Segment3 _startSegment, _startCursorSegment;
    private Quaternion _originRotation;
    private Vector3 _offset, _botDelta;
    private bool _locked, _isKinematic;

    [FromScene] public DragEntryCategory? category;

    /// <summary>The part that rises. None: the whole thing.</summary>
    [FromScene] public SceneObject? view;
    [FromScene] public DragDropProjectionMode projectionMode;
    [FromScene] public bool useRestrictions = true;
    [FromScene] public bool useOriginRotation = true;

    /// <summary>How high it rises.</summary>
    [FromScene] public float offset = 0.1f;

    public new event Action<MotionEntryDragDropLegacy, PointerEvent>? onHandle;

    public event Action<MotionEntryDragDropLegacy, DragEntryTargetSnapResult>? onApplySnapping;

    public new event Action<MotionEntryDragDropLegacy, PointerEvent>? onFinish;

    public override bool isBusy => _moveJoint != null || _locked;

    public void Inject(MotionLimitsBase limits) => _limits = limits;

    public virtual void InjectBrutal(Services services)
    {
        _motionRaycaster = services.GetService<MotionRaycaster>();
        _bindings = services.GetService<BindingManager>();
    }

    public override void Init()
    {
        base.Init();
        if (_motionRaycaster != null)
            _targetsFilter = new DragDropTargetsFilter(_motionRaycaster, this);
        _rigidbody = Object.Get<Body>()!;
        _colliders = new EntryColliders(Object.FindAll<Collider>());
        _isKinematic = _rigidbody.Kinematic;
        _originRotation = Object.LocalRotation;
        _lerpClient = new LerpClientTransform(Object);
        _raycaster = MakeRaycaster(Camera.Main!);
    }

    public void AddLock(object token)
    {
        if (_locks.Count == 0)
            (_rigidbody.Collides, _rigidbody.Kinematic) = (false, true);
        _locks.Add(token);
    }

    public void RemoveLock(object token)
    {
        if (_locks.Remove(token) && _locks.Count == 0)
            (_rigidbody.Collides, _rigidbody.Kinematic) = (true, _isKinematic);
    }

    public void SetLocked(bool value)
    {
        _locked = value;
        if (value)
            AddLock(_userLock);
        else
            RemoveLock(_userLock);
    }

    public void AddBindingLock() => AddLock(_bindingLock);

    public void RemoveBindingLock() => RemoveLock(_bindingLock);

    public Bounds GetBounds() => _colliders.GetBounds();

    public Vector3 GetBotPoint() => _colliders.GetBottomPoint();

    public Vector3 GetBotPointDelta() => Object.Position - GetBotPoint();

    public Vector3 GetLerpJointDirection() => _lerpJoint == null ? Vector3.Zero : _lerpJoint.target.lerpPosition - Object.Position;

    public void RemoveBindings() => _bindings?.Remove(Object);

    public void RestoreRotation() => Tween.Turn(Object, Calc.ToAngles(_originRotation), TurnSeconds, local: true);

    /// <summary>By itself; no finger can take it until it is there.</summary>
    public void MoveTo(Vector3 point)
    {
        AddLock(_moveLock);
        _moveJoint?.Terminate();
        var joint = _moveJoint = LerpMover.AddJoint(_lerpClient);
        joint.SetTargetPosition(point);
        joint.onEqual += () =>
        {
            joint.Terminate();
            if (_moveJoint != joint)
                return;
            RemoveLock(_moveLock);
            _moveJoint = null;
        };
    }

    protected virtual void OnApplySnapping(DragEntryTargetSnapResult result) { }

    protected virtual DragEntryTargetSnapResult ApplySnapping(DragEntryTarget target, Vector3 position, bool finish)
    {
        var result = target.ApplySnapping(new DragEntryTargetSnapArgs(finish, position, Object.Rotation, this)) with { entry = this, target = target, finish = finish };
        Report(result);
        return result;
    }

    protected override void OnHandle(PointerEvent e)
    {
        if (view != null)
            Rise(offset);
        else
            _offset = Vector3.UnitY * offset;
        if (useOriginRotation)
        {
            _rigidbody.Spin = Vector3.Zero;
            RestoreRotation();
        }
        _startSegment = new Segment3(_raycaster.WorldToRay(GetBotPoint()));
        _startCursorSegment = new Segment3(e.ray);
        _lerpJoint = LerpMover.AddJoint(_lerpClient);
        AddLock(_dragLock);
        _bindings?.RemoveEntry(Object);
        _botDelta = GetBotPointDelta();
        ApplyMove(e, false);
        onHandle?.Invoke(this, e);
    }

    protected override void OnMove(PointerEvent e) => ApplyMove(e, false);

    protected override void OnIdle(PointerEvent e) => ApplyMove(e, false);

    protected override void OnFinish(PointerEvent e)
    {
        if (_lerpJoint != null)
            ApplyMove(e, true);
        _offset = Vector3.Zero;
        if (view != null)
            Rise(0);
        RemoveLock(_dragLock);
        _lerpJoint?.Terminate();
        _lerpJoint = null;
        onFinish?.Invoke(this, e);
    }

    private IRaycaster MakeRaycaster(Camera camera) => projectionMode switch
    {
        DragDropProjectionMode.PlaneProjection => new RaycasterPlane(camera, Object.Position, -Vector3.UnitZ),
        DragDropProjectionMode.ScreenPlaneProjection => new RaycasterPlane(camera, Object.Position, camera.Object.Forward),
        DragDropProjectionMode.ScreenProjection => new RaycasterPlane(camera, _limits.GetTotalBounds().Min, camera.Object.Forward),
        DragDropProjectionMode.LimitsProjection => new RaycasterMotionLimitsBase(camera, _limits, LongestRay),
        _ => new EntryRaycaster(camera, new EntryRaycasterConfig { category = category, limits = _limits, exception = _rigidbody, maxRaycastDistance = LongestRay }),
    };

    private void Rise(float height) => Tween.Move(view!, view!.LocalPosition with { Y = height }, RiseSeconds, local: true);

    private void ApplyMove(PointerEvent e, bool finish)
    {
        var ray = (_startSegment + (new Segment3(e.ray) - _startCursorSegment)).ToRay();
        var bottom = _raycaster.RayToWorld(ray);
        if (_targetsFilter?.RaycastEntryTarget(ray) is { } target)
        {
            var result = ApplySnapping(target, bottom, finish);
            if (result.status.HasFlag(BindingStatus.Rotation))
                Object.Rotation = result.rotation;
            if (result.status.HasFlag(BindingStatus.Position))
            {
                bottom = result.position;
                if (finish && target.allowBinding)
                    _bindings?.Add(Object, target.Object, result.status);
            }
        }
        else
        {
            if (useOriginRotation)
                Object.LocalRotation = _originRotation;
            Report(new DragEntryTargetSnapResult(BindingStatus.None, this, null, bottom, Object.Rotation, finish));
        }
        var place = bottom + _botDelta;
        _lerpJoint?.SetTargetPosition((useRestrictions ? _limits.Limit(place, Vector3.Zero) : place) + _offset);
    }

    private void Report(DragEntryTargetSnapResult result)
    {
        OnApplySnapping(result);
        onApplySnapping?.Invoke(this, result);
    }
}
