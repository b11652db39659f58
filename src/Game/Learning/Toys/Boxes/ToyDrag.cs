using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.MixMixBox;

/// <summary>A toy that wants into its box. Let go anywhere else, it goes back to where it stood.</summary>
public sealed class ToyDrag : LooseToy
{
    [FromScene] private SceneObject _emptyPlace;
    [FromScene] private float _toMiddlePointTransformTime = 0.4f;
    [FromScene] private float _toDropPointTime = 0.2f;
    [Inject] private IEventBus _eventBus;
    private ToyDrop _correctBox;
    private Vector3 _startPosition;

    public string Id { get; private set; } = "";

    public SceneObject TutorialFinish => _correctBox.DropTransform;

    protected override Vector3 Home => _startPosition;

    public void Init(string id, ToyDrop correctBoxPosition) => (Id, _correctBox) = (id, correctBoxPosition);

    public void TryBounce()
    {
        if (!IsBlocked && !IsDragged)
            Bounce();
    }

    public void Correct()
    {
        Fix();
        IsBlocked = true;
        Tween.Kill(Object);
        _eventBus.Send(new StopTutorialEvent());
        Object.Promise(FlyIntoBoxAsync);
    }

    protected override void OnTaken()
    {
        base.OnTaken();
        _startPosition = Object.Position;
        if (!_emptyPlace.Active)
        {
            _emptyPlace.Active = true;
            _emptyPlace.MoveTo(Object.Parent);
        }
        _eventBus.Send(new ToyDragBusEvent(Id, this));
    }

    protected override void OnReleased()
    {
        IsBlocked = true;
        FlyHome().Completed += () => IsBlocked = false;
        _eventBus.Send(new ToyDropBusEvent(Id, this));
    }

    private async Promise FlyIntoBoxAsync()
    {
        await Tween.Move(Object, _correctBox.DropMiddlePointTransform.Position, _toMiddlePointTransformTime);
        var place = _correctBox.DropTransform;
        // From here on the front of the box hides what is in it.
        Object.MoveTo(place);
        await Tween.Line().With(Tween.Move(Object, place.Position, _toDropPointTime)).With(Tween.Turn(Object, place.Angles, _toDropPointTime));
        _correctBox.LaunchParticles();
        Bounce();
    }
}
