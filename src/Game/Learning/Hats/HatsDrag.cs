using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Hats;

/// <summary>A hat. It is dragged to the free place, or hops there when tapped; on the friend whose scarf has its colour it stays for good.</summary>
public sealed class HatsDrag : LooseThing, IClickable
{
    [FromScene] private List<SpriteColor> _spriteColors;
    [FromScene] private Particles _particles;
    [FromScene] private Speaker _speaker;
    /// <summary>White, as long as the hat can be moved.</summary>
    [FromScene] private SceneObject _edge;
    [FromScene] private int _idleIndex;
    [FromScene] private float _hopHeight = 2.5f;
    [FromScene] private float _uprightSeconds = 0.1f;
    [Inject] private IEventBus _eventBus;
    [Inject] private HatManager _hatManager;
    [Inject] private HatsSequencesConfig _config;
    [Inject] private HatsAudioFxService _audioFx;
    [Inject] private Spruce _spruce;
    private HatsDrop _dropPoint;
    private SceneObject _air;

    /// <summary>The colour.</summary>
    public int Id { get; private set; }

    /// <summary>On the friend it belongs to.</summary>
    public bool IsHome => _dropPoint.Id == Id;

    public HatsDrop DropPoint => _dropPoint;

    protected override Vector3 Home => _dropPoint.Rest.Position;

    public void Init(int id)
    {
        Id = id;
        _spriteColors.ForEach(part => part.SetSprite(id));
    }

    public void Show()
    {
        Animator.Set("Idle", _idleIndex);
        Animator.Trigger("Show");
    }

    public void Bounce() => Animator.Trigger("Bounce");

    /// <summary>At once, before the round begins.</summary>
    public void Place(HatsDrop hatsDrop)
    {
        UpdateDropPoint(hatsDrop);
        Rest();
    }

    /// <summary>The child has chosen this place. Dropped, the hat slides onto it; tapped, it hops there.</summary>
    public void PlaceAnimated(HatsDrop hatsDrop)
    {
        // Nobody can take it on its way.
        IsBlocked = true;
        UpdateDropPoint(hatsDrop);
        Tween.Kill(Object);
        Turn(_dropPoint.Rest.Angles, _config.DropMoveTime);
        var flight = IsDragged ? Tween.Move(Object, Home, _config.DropMoveTime) : Hop();
        flight.Completed += Land;
    }

    public void OnPointerClick(Pointer pointer)
    {
        if (IsFree && _hatManager.FreePlace is { } place)
            _eventBus.Send(new HatDropBusEvent(this, place));
    }

    protected override void OnCreated() => _air = Object.Parent!;

    protected override void OnTouched() => _speaker.Play();

    protected override void OnTaken()
    {
        // Heads nod: what the child holds doesn't.
        Object.MoveTo(_air);
        Turn(Vector3.Zero, _uprightSeconds);
        _eventBus.Send(new HatDragBusEvent(this));
    }

    protected override void OnReleased()
    {
        Turn(_dropPoint.Rest.Angles, _config.EndDragMoveTime);
        FlyHome(_config.EndDragMoveTime).Completed += Rest;
    }

    private Tween Hop()
    {
        Object.MoveTo(_air);
        Raise();
        var hop = Tween.Jump(Object, Home, _hopHeight, _config.EndDragMoveTime);
        hop.Completed += Settle;
        return hop;
    }

    private void Turn(Vector3 angles, float seconds) => Tween.Turn(Object, angles, seconds);

    private void Land()
    {
        Rest();
        _spruce.Drop(_dropPoint.DropTrigger);
        _audioFx.PlayHatPlacementSound();
        IsBlocked = IsHome;
        if (IsHome)
            Object.Promise(Correct);
        else
            Bounce();
    }

    private async Promise Correct()
    {
        _edge.Active = false;
        await Timeline.Delay(_config.CorrectDelay);
        Bounce();
        _audioFx.PlayCorrectSound();
        _particles.Play();
        _dropPoint.Hop();
    }

    private void UpdateDropPoint(HatsDrop newHatsDrop)
    {
        if (_dropPoint != null)
            _dropPoint.SetInteractable(true);
        _dropPoint = newHatsDrop;
        _dropPoint.SetInteractable(false);
    }

    private void Rest()
    {
        Object.MoveTo(_dropPoint.Rest, keepPlace: false);
        (Object.LocalPosition, Object.LocalRotation, Object.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }
}
