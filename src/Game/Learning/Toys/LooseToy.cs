namespace RodIroze.Games.MixMixBox;

/// <summary>A toy that follows the finger which took it. No other one can be taken meanwhile.</summary>
public abstract class LooseToy : Component, IPressable, IReleasable, IDraggable
{
    [FromScene] private Area _area;
    [FromScene] private Animator _animator;
    [FromScene] private Particles _particles;
    [FromScene] private SortGroup _sortingGroup;
    [FromScene] private Speaker _speaker;
    [FromScene] private SceneObject _tutorialTransform;
    [FromScene] private int _dragSorting = 125;
    [FromScene] private int _defaultSorting = 100;
    [Inject] private ToyHand _hand;
    private Pointer? _finger;
    private Vector3 _deltaPos;

    /// <summary>Where the helping hand takes hold of it.</summary>
    public SceneObject TutorialTransform => _tutorialTransform;

    /// <summary>In the hand of a child.</summary>
    public bool IsDragged => _finger != null;

    /// <summary>It moves by itself, or for ever stays where it is.</summary>
    protected bool IsBlocked { get; set; }

    private bool IsFree => !IsBlocked && _area.Enabled && _hand.Toy == null;

    public void Bounce() => _animator.Trigger("Bounce");

    public void Show() => _animator.Trigger("Show");

    /// <summary>"Not there": a friendly wiggle.</summary>
    public void Wrong() => _animator.Trigger("Wrong");

    public void LaunchParticles() => _particles.Play();

    /// <summary>It stays where it is, for good.</summary>
    public void Fix()
    {
        _area.Enabled = false;
        _animator.Set("Fixed", true);
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (!IsFree)
            return;
        _animator.Set("Drag", true);
        _speaker.Play();
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (!IsDragged)
            _animator.Set("Drag", false);
    }

    public void OnDrag(Pointer pointer)
    {
        // Not only when the drag begins: a finger that is too quick gets the toy as soon as it is free.
        if (IsFree)
            Take(pointer);
        if (pointer == _finger)
            Follow(World(pointer) + _deltaPos);
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        _hand.Toy = null;
        _animator.Set("Drag", false);
        OnReleased();
    }

    protected abstract void OnTaken();

    protected abstract void Follow(Vector3 place);

    protected abstract void OnReleased();

    protected void EnableDragSorting(bool value) => _sortingGroup.Order = value ? _dragSorting : _defaultSorting;

    protected override void OnCreated() => EnableDragSorting(false);

    private void Take(Pointer pointer)
    {
        _finger = pointer;
        _hand.Toy = this;
        // Held where the finger touches it, or by its middle when the finger has run ahead.
        var grip = World(pointer);
        _deltaPos = Object.Position - (_area.Contains(grip) ? grip : _tutorialTransform.Position);
        _animator.Set("Drag", true);
        EnableDragSorting(true);
        OnTaken();
    }

    private static Vector3 World(Pointer pointer) => Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)) with { Z = 0 };
}
