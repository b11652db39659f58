using Quarn.Core.Asyncs;
using Velko.Pool;

namespace MiniGames.Games.Quarn;

/// <summary>Crumbs and sprinkles, for a moment.</summary>
public sealed class Explosion : Component
{
    [FromScene] private float _lifeTime = 0.5f;
    [Inject] private PoolManager _pool;

    public void Play(Vector3 position)
    {
        Object.Position = position;
        Object.Active = true;
        Object.Promise(EndAsync);
    }

    private async Promise EndAsync()
    {
        await Timeline.Delay(_lifeTime, unscaled: true);
        _pool.Destroy(this);
    }
}
