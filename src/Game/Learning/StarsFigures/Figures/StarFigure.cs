using Quarn.Core;
using Quarn.Core.Asyncs;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>A numbered star in its place in a figure.</summary>
[Needs(typeof(StarFigureJumpToOrigin))]
public sealed class StarFigure : Component, IFactoryInit<StarFigureArgs>
{
    [FromScene] private SceneObject _viewTransform;
    [FromScene] private StarPointerEvents _pointerEvents;
    /// <summary>Where the helping hand points.</summary>
    [FromScene] private SceneObject? _tutorialTarget;
    [Inject] private StarViewFactory _starViewFactory;
    private StarFigureArgs _args;
    private StarView _starView;

    /// <summary>It was tapped.</summary>
    public event Action<StarFigure>? Click;

    public int Number => _args.Number;

    public void Init(StarFigureArgs args)
    {
        _args = args;
        Object.Name = args.Title;
        _starView = _starViewFactory.Instantiate(args.Id, _viewTransform);
        _starView.SetText(args.Title);
        _starView.StarAnimator.SetIdleWithTextState();
        Object.Get<StarFigureJumpToOrigin>()!.JumpToOrigin(args.Position, args.Origin, args.JumpPower, args.JumpDuration).Forget();
    }

    public SceneObject GetTutorialTransform() => _tutorialTarget != null ? _tutorialTarget : Object;

    public void Success() => _starView.StarAnimator.SetIdleWithTextState();

    /// <summary>The picture is finished: without its number it is one of many stars.</summary>
    public void Finish()
    {
        StopFail();
        _starView.StarAnimator.SetIdleState();
    }

    public void Wait()
    {
        StopFail();
        _starView.StarAnimator.SetWaitState();
    }

    public void Fail() => Object.Promise(FailAsync);

    protected override void OnCreated() => _pointerEvents.Click += () => Click?.Invoke(this);

    // It may still shake its head, because it was tapped too early.
    private void StopFail() => Object.CancelPromise(FailAsync);

    private async Promise FailAsync()
    {
        _starView.StarAnimator.SetNoState();
        await Timeline.Delay(_args.NoDuration);
        _starView.StarAnimator.SetIdleWithTextState();
    }
}
