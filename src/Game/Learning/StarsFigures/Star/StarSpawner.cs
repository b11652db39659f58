using Quarn.Core.Collections;

namespace RodIroze.Games.StarsFigures.Star;

/// <summary>Sends one star after another across the sky.</summary>
public sealed class StarSpawner : SpawnerBase<StarSpawnArgs>
{
    private readonly HashSet<Star> _stars = [];
    [FromScene] private StarPathes _starPathes;
    [FromScene] private StarsTarget _starsTarget;
    [FromScene] private StarFactory _starFactory;
    [Inject] private StarViewFactory _starViewFactory;
    [Inject] private CatchStarTask _catchStarTask;
    private Dictionary<StarViewType, RingQueue<string>>? _viewIds;

    public override void Spawn(StarSpawnArgs args)
    {
        _viewIds ??= _starViewFactory.GetIdsByType().ToDictionary(ids => ids.Key, ids => new RingQueue<string>(ids.Value));
        var star = _starFactory.Instantiate(new StarCreateArgs(
            _viewIds[args.StarViewType].Dequeue(), _catchStarTask.DequeueText(), args.MoveDuration.Random(), args.WaitDuration.Random(),
            args.NoDuration, _starPathes.Dequeue()!, _starsTarget.Target, args.JumpPower, args.JumpDuration));
        star.Die += it => _stars.Remove(it);
        _stars.Add(star);
    }

    /// <summary>Whoever still flies leaves.</summary>
    public void FinishAllStars()
    {
        foreach (var star in _stars)
            star.Finish();
    }
}
