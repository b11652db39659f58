using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Core.Collections;
using Quarn.Localization;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>A figure that is drawn by tapping its stars in order. Line after line it becomes a picture.</summary>
public sealed class DrawStarsFigure : Component
{
    private const float FillDelay = 0.1f, LightDelay = 0.05f;

    private readonly Dictionary<int, StarFigure> _starFigures = [];
    private readonly PromiseCompletionSource _completion = new();
    [FromScene] private StarFigureFactory _starFigureFactory;
    [FromScene] private StarsFigure _starsFigure;
    [FromScene] private Area _collider;
    /// <summary>What it will be, shown faintly from the start.</summary>
    [FromScene] private SceneObject _promise;
    [Inject] private AudioFxService _audioFxService;
    [Inject] private IEventBus _eventBus;
    private StarsFigureOrigin[] _origins;
    private List<StarsFigureRay> _rays;
    private RingQueue<StarsFigureOrigin> _originsQueue;
    private StarsSpawnArgs _args;
    private int _currentNumber = 1;

    public string Id => _starsFigure.Id;

    public string Title => _starsFigure.Title;

    public LocalizedObject Audio => _starsFigure.Audio;

    public StarsFigure StarsFigure => _starsFigure;

    public Area Collider => _collider;

    private StarsFigureRay? CurrentRay => _rays.Find(it => it.StartNumber == _currentNumber - 1 && it.FinishNumber == _currentNumber);

    public void CreateStars(StarsCatch starsCatch)
    {
        _promise.Active = true;
        if (starsCatch.FreePlaces < _origins.Length)
            throw new InvalidOperationException($"The catcher can't hold the {_origins.Length} stars of '{Id}'");
        starsCatch.CreateStarsTextViews(_origins.Length);
    }

    public async Promise ThrowStarsAsync(StarsCatch starsCatch, StarsSpawnArgs args)
    {
        _args = args;
        await Timeline.Delay(args.StartTimeout);
        starsCatch.StarsThrow -= OnThrow;
        starsCatch.StarsThrow += OnThrow;
        foreach (var _ in _origins)
        {
            starsCatch.ThrowStar();
            await Timeline.Delay(args.SpawnTimeout);
        }

        await Timeline.Delay(args.HideTimeout);
        while (_starFigures.Count < _origins.Length)
            await Promise.Yield();
        starsCatch.Hide();
        starsCatch.StarsThrow -= OnThrow;
    }

    public Promise WaitComplete() => _completion.promise;

    /// <summary>The line from the last tapped star to the next one.</summary>
    public void ShowCurrentRay() => CurrentRay?.Dotted();

    public void AllRaysDotted()
    {
        foreach (var ray in _rays)
            if (!ray.IsFill && !ray.IsDotted)
                ray.Dotted();
    }

    public void AllRaysFill()
    {
        foreach (var ray in _rays)
            if (!ray.IsFill)
                ray.Fill();
    }

    public void ShowHand()
    {
        if (!_starFigures.TryGetValue(_currentNumber, out var next))
            return;
        // The hand must not lie over the number that follows.
        bool goesRight = _origins.ElementAtOrDefault(_currentNumber) is { } following && following.Object.Position.X > next.Object.Position.X;
        _eventBus.Send(new TapTutorialEvent(next.GetTutorialTransform(), next.Object, HandMode: goesRight ? TutorialHandMode.Right : TutorialHandMode.None));
    }

    protected override void OnCreated()
    {
        _origins = [.. Object.FindAll<StarsFigureOrigin>().OrderBy(it => it.Number)];
        _rays = Object.FindAll<StarsFigureRay>();
        _originsQueue = new RingQueue<StarsFigureOrigin>(_origins);
    }

    private void OnThrow(StarsThrowArgs thrown)
    {
        var origin = _originsQueue.Dequeue();
        var star = _starFigureFactory.Instantiate(new StarFigureArgs(
            thrown.StarId, new StarPosition(thrown.Target), origin.Transform, _args.JumpPower, _args.JumpDuration, _args.NoDuration,
            origin.Number, $"{origin.Number}"));
        star.Click += OnTap;
        _starFigures.Add(origin.Number, star);
        if (origin.Number == _currentNumber)
            ShowNext();
    }

    private void OnTap(StarFigure sender)
    {
        bool isRight = sender.Number == _currentNumber;
        _eventBus.Send(new AnswerBusEvent(isRight));
        if (!isRight)
        {
            sender.Fail();
            _audioFxService.PlayFail();
            return;
        }

        sender.Success();
        _audioFxService.PlaySuccess();
        CurrentRay?.Fill();
        _currentNumber++;
        if (_currentNumber <= _origins.Length)
        {
            ShowNext();
            return;
        }

        _eventBus.Send(new DisableTutorialEvent());
        Object.Promise(FinishRaysAsync);
        _starsFigure.FillAnimator.Show();
        _completion.SetResult();
    }

    private void ShowNext()
    {
        // It may still be on its way.
        if (!_starFigures.TryGetValue(_currentNumber, out var next))
            return;
        ShowCurrentRay();
        next.Wait();
        ShowHand();
    }

    private async Promise FinishRaysAsync()
    {
        AllRaysDotted();
        await Timeline.Delay(FillDelay);
        AllRaysFill();
        // A light runs round the picture.
        foreach (var origin in _origins)
        {
            _starFigures[origin.Number].Finish();
            await Timeline.Delay(LightDelay);
        }
    }
}
