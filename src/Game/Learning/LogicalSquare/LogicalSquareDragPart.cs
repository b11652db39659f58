using Quarn.Core;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.LogicalSquare;

/// <summary>A figure to drag from its plate into a cell.</summary>
public sealed class LogicalSquareDragPart : LooseThing
{
    [FromScene] private Picture _figure;
    [FromScene] private BoolAnimator _boolAnimator;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _landSeconds = 0.2f;
    [FromScene] private float _serveSeconds = 0.42f;
    [FromScene] private float _serveHeight = 3;
    [FromScene] private float _eatenScale = 0.2f;
    [Inject] private IEventBus _eventBus;
    private Combination _combination;

    public string Id => _combination.ID;

    public void Init(Combination combination)
    {
        _combination = combination;
        _figure.Sprite = combination.Sticker;
    }

    public void Show() => _boolAnimator.SetValue(true);

    public void ShowImmediately() => _boolAnimator.SetValueImmediately(true);

    public void Bounce() => Animator.Trigger("Idle");

    /// <summary>Lies in its cell for good, like the figures that were there before.</summary>
    public void Correct(SceneObject cell)
    {
        IsBlocked = true;
        Object.MoveTo(cell);
        Tween.Move(Object, cell.Position, _landSeconds).Completed += () => _figure.Sprite = _combination.Sprite;
        Animator.Trigger("Correct");
    }

    /// <summary>Flies into somebody's mouth.</summary>
    public void ServeTo(SceneObject mouth)
    {
        IsBlocked = true;
        Object.MoveTo(mouth);
        Tween.Scale(Object, new Vector3(_eatenScale), _serveSeconds);
        Tween.Jump(Object, Vector3.Zero, _serveHeight, _serveSeconds, local: true).Completed += Object.Destroy;
    }

    protected override void OnTouched() => _speaker.Play();

    protected override void OnTaken() => _eventBus.Send(new LogicalSquareDragBusEvent(this));
}
