using Quarn.Core.Collections;

namespace RodIroze.Games.StarsFigures.Star;

/// <summary>Sends one star after another across the sky.</summary>
public sealed class StarSpawner : CatchableSpawner<StarSpawnArgs>
{
    [FromScene] private StarPathes _starPathes;
    [FromScene] private StarsTarget _starsTarget;
    [FromScene] private StarFactory _starFactory;
    [Inject] private StarViewFactory _starViewFactory;
    [Inject] private CatchStarTask _catchStarTask;
    private Dictionary<StarViewType, RingQueue<string>>? _viewIds;

    /// <summary>Whoever still flies leaves.</summary>
    public void FinishAllStars() => FinishAll();

    protected override Catchable Create(StarSpawnArgs args)
    {
        _viewIds ??= _starViewFactory.GetIdsByType().ToDictionary(ids => ids.Key, ids => new RingQueue<string>(ids.Value));
        return _starFactory.Instantiate(new StarCreateArgs(
            _viewIds[args.StarViewType].Dequeue(), _catchStarTask.DequeueText(), args.MoveDuration.Random(), args.WaitDuration.Random(),
            args.NoDuration, _starPathes.Dequeue()!, _starsTarget.Target, args.JumpPower, args.JumpDuration));
    }
}
