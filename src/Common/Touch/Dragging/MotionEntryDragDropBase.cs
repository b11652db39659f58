/*
 * Sets up a draggable body and holds its state and settings. Inject has to come before Init, which
 * uses the injected factories to build the projection and the joints and then prepares the
 * components. After that, pointer events and places change the state through locks, whose changes
 * reach OnLockChanged. Position and rotation set from outside go to a joint while it is active,
 * else straight to the body. Scale goes through its own joint if the ScaleJoint attribute is set.
 */
using Utils.Motions.Components;
using Utils.Motions.Core.DragDrop.Components;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace Utils.Motions.Core.DragDrop;

/// <summary>A body that follows the finger within limits. Who listens may send it elsewhere, as places do.</summary>
[Needs(typeof(Body))]
public abstract partial class MotionEntryDragDropBase : MotionEntry
{
    private MotionProjectionFactory _motionProjectionFactory;
    private LerpMoveService _lerpMoveService;
    private IMotionLimitsReference _limits;
    private IDragJointFactory _dragJointFactory;
    private IMotionInitStatus? _initStatusInject;
    private EntryColliders _colliders;
    private DragDropRigidbodyModifier _rigidbodyModifier;
    /// <summary>
    /// The lift is a joint of its own that starts at zero and doesn't move the object;
    /// ApplyPosition adds its present value to the target.
    /// </summary>
    private DragJoint _visualOffset;
    private LerpJoint<Vector3> _scaleJoint;
    /// <summary>
    /// The size it should have by itself, apart from what a place makes of it. ApplyPosition aims
    /// at this when ScaleJoint is set.
    /// </summary>
    private Vector3 _ownScale;
    private DragDropComponent[] _components = [];
    private DragSnapPointFilterBase[] _snapPointFilters = [];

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
    /// <summary>
    /// Handed to the scale joint in Init only.
    /// </summary>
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

    /// <summary>
    /// The single source for isDrag, isMove and the physics state: change the locks and not the
    /// body, or the next lock change overwrites it.
    /// </summary>
    public LocksDragEntry locks { get; } = new();

    public bool isDrag => locks.HasLock(DragEntryLocks.Drag);

    public bool isMove => locks.HasLock(DragEntryLocks.Move);

    /// <summary>
    /// Being dragged doesn't count as busy; only a movement under the Move lock does.
    /// </summary>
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
        // Reads where the object is, so in the hand it doesn't return a value just set until the
        // joint has brought it there.
        get => Object.Position;
        set
        {
            if (dragJoint.isActive)
                dragJoint.SetTarget(value);
            else
                _rigidbodyModifier.position = value;
        }
    }

    /// <summary>
    /// Works as rigidbodyPosition does, but asks the rotation joint, which is activated only with
    /// the RotationJoint attribute.
    /// </summary>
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
        // Collected once, from the snap point only; without one, GetSnapPoint has no filters to
        // ask.
        _snapPointFilters = snapPoint != null ? [.. snapPoint.GetAll<DragSnapPointFilterBase>()] : [];
        rigidbodyInstance = Object.Get<Body>()!;
        _colliders = new EntryColliders(Object.FindAll<Collider>());
        _rigidbodyModifier = new DragDropRigidbodyModifier(rigidbodyInstance, _colliders);
        projection = _motionProjectionFactory.Create(_colliders);
        // Such a body can't follow a hit on a wall at another depth, so the ray is cut with the
        // plane of its own depth.
        if (rigidbodyInstance.Frozen.HasFlag(Axes.MoveZ))
            projection.raycaster = new MotionProjectionRaycasterDepth(Object);
        // Subscribed before the components are set up, so locks they add already take effect.
        locks.onChanged += OnLockChanged;
        (originRotation, originScale, _ownScale) = (Object.Rotation, Object.LocalScale, Object.LocalScale);
        _visualOffset = new DragJoint(_lerpMoveService, new LerpClient<Vector3>(Vector3.Zero));
        dragJoint = _dragJointFactory.Create(rigidbodyInstance);
        dragRotationJoint = _dragJointFactory.CreateRotation(rigidbodyInstance);
        _scaleJoint = _lerpMoveService.AddJoint(new LerpClientScaleTransform(Object));
        _scaleJoint.config.k = scaleJointK;
        // Without the attribute the joint stays off, and ScaleTo writes the scale directly.
        _scaleJoint.enabled = Has(DragDropAttributes.ScaleJoint);

        // Stored before the loops below, so that a component can already find others through
        // FindDragDropComponent.
        _components = [.. Object.FindAll<DragDropComponent>()];
        var injector = new DragDropComponentInjector(this, locks, _initStatusInject);
        foreach (var component in _components)
            injector.Inject(component);
        // A second loop, so that no component starts while another still lacks its injected
        // values.
        foreach (var component in _components)
            component.Init();
    }

    /// <summary>Puts it there, at rest.</summary>
    public void SnapRigidbodyPosition(Vector3 position)
    {
        // For a kinematic body whose joint is active, the setter gives the joint the new target,
        // which would otherwise still be the old place. The line below moves the body in any case.
        if (rigidbodyInstance.Kinematic)
            rigidbodyPosition = position;
        _rigidbodyModifier.position = position;
    }

    public void SnapRigidbodyRotation(Quaternion rotation) => _rigidbodyModifier.rotation = rotation;

    /// <summary>The point by which that place takes it.</summary>
    public SnapTransform GetSnapPoint(DragSnappingBase snapping)
    {
        // The first filter that returns a transform wins, in the order they were collected.
        // Rotation counts if the filter or the attribute asks for it, scale only by the attribute.
        foreach (var filter in _snapPointFilters)
            if (filter.GetSnapPoint(snapping) is { transform: not null } found)
                return new SnapTransform(found.transform, found.useRotation || Has(DragDropAttributes.UseSnapPointRotation), Has(DragDropAttributes.UseSnapPointScale));
        // Without a match the general snap point is used, which may be null and then stands for
        // the object's own point.
        return new SnapTransform(snapPoint, Has(DragDropAttributes.UseSnapPointRotation), Has(DragDropAttributes.UseSnapPointScale));
    }

    /// <summary>
    /// Null never matches, not even when the entry has no category itself.
    /// </summary>
    public bool HasCategory(DragEntryCategory? category) => category != null && (category == this.category || categories.Contains(category));

    /// <summary>Whether its limits let it lie in such a place.</summary>
    public bool CheckSnappingBounds(Bounds bounds) => _limits?.value is not { } limits || limits == null || limits.CheckSnappingBounds(bounds);

    /// <summary>For kinds that refuse some places.</summary>
    public virtual bool CheckSnapping(DragSnappingBase snapping) => true;

    public void ApplyOriginRotation() => rigidbodyRotation = originRotation;

    public void ApplyOriginScale() => ApplyScale(originScale);

    /// <summary>
    /// Remembers the scale as well; with ScaleJoint set, the next pointer event would otherwise
    /// bring the former one back.
    /// </summary>
    public void ApplyScale(Vector3 scale)
    {
        _ownScale = scale;
        ScaleTo(scale);
    }

    public void ApplyScaleJoint() => _scaleJoint.Apply();

    /// <summary>
    /// Bypasses the joint and _ownScale, so with ScaleJoint set the next pointer event lets it grow
    /// again from nothing.
    /// </summary>
    public void ZeroScale() => Object.LocalScale = Vector3.Zero;

    /// <summary>
    /// Returns the first match in the order of _components, or null; without a filter the type
    /// alone decides.
    /// </summary>
    public T? FindDragDropComponent<T>(Predicate<T>? filter = null) where T : class
    {
        foreach (var component in _components)
            if (component is T found && (filter == null || filter(found)))
                return found;
        return null;
    }

    /// <summary>
    /// Empties the caller's list first, so one list can be reused.
    /// </summary>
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

    /// <summary>
    /// With the joint this only sets a target, and LocalScale gets there later.
    /// </summary>
    private void ScaleTo(Vector3 scale)
    {
        if (Has(DragDropAttributes.ScaleJoint))
            _scaleJoint.SetTargetPosition(scale);
        else
            Object.LocalScale = scale;
    }

    /// <summary>
    /// One shared bit is enough: for a combined mask it means any of them, not all.
    /// </summary>
    private bool Has(DragDropAttributes attribute) => (attributes & attribute) != 0;
}
