using MiniGames.UI;
using Quarn.Core.Asyncs;
using Utils;

namespace MiniGames.Games.SpaceShield;

// Here the word alone would mean the namespace Utils.Timeline.
using Timeline = Quarn.Core.Asyncs.Timeline;

/// <summary>Sends what flies, wave after wave, and knows what is where.</summary>
public sealed class GameSpawner : Component
{
    private const int PathSteps = 10;

    private readonly List<Segment3> _paths = [];
    private readonly List<Enemy> _enemies = [];

    [FromScene] private MiniGameHealthPanel _healthPanel;
    [FromScene] private Camera _camera;
    [FromScene] private SceneObject _enemyTemplate;
    [FromScene] private SceneObject _cometTemplate;
    [FromScene] private SceneObject _remedyTemplate;

    /// <summary>Each holds the places of the cups in one round.</summary>
    [FromScene] private SceneObject[] _enemySpotsCollections = [];

    /// <summary>Nothing else may fly so near to a place of a cup.</summary>
    [FromScene] private float _spotRadius = 2.6f;
    [FromScene] private float _enemyRadius = 1.6f;
    [FromScene] private SceneObject _player;
    [FromScene] private float _playerRadius = 1.4f;
    [FromScene] private float _groundHeight = -6;

    /// <summary>Where things come from and go to, for each half of the picture's width.</summary>
    [FromScene] private float _pathsWidth = 0.72f;
    [Inject] private MessageBus _messageBus;
    private QuarnDifficultyModel _difficulty;
    private GameRound _round;
    private SceneObject _spots;
    private int _activeCount, _killedCount;

    [FromScene] public Shield Shield { get; private set; }

    public void StartSpawn(QuarnDifficultyModel difficulty)
    {
        _difficulty = difficulty;
        Object.Promise(SpawnRounds);
    }

    /// <summary>What is still under way bursts or leaves.</summary>
    public void StopSpawn()
    {
        Object.CancelPromise(SpawnRounds);
        foreach (var projectile in Object.FindAll<ProjectileBase>())
            projectile.Explode();
        foreach (var enemy in _enemies.ToList())
            enemy.GoAway();
    }

    public void Launch(SceneObject template, Vector3 from, Vector3 velocity, Action<bool> onDestroy) =>
        SceneObject.Copy(template, Object).Get<ProjectileBase>()!.Init(this, from, velocity, onDestroy);

    public bool HitPlayer(Vector3 position, float radius)
    {
        if (Vector3.Distance(position, _player.Position) > _playerRadius + radius)
            return false;
        _messageBus.PlayerDamaged.Send();
        return true;
    }

    public bool HitEnemy(Vector3 position, float radius)
    {
        var enemy = _enemies.Find(it => it.IsAlive && Vector3.Distance(position, it.Object.Position) < _enemyRadius + radius);
        if (enemy == null)
            return false;
        enemy.Hit();
        return true;
    }

    public void CatchHeart(SceneObject heart) => _messageBus.PlayerGetHealth.Send(heart);

    public bool IsOnGround(Vector3 position) => position.Y < _groundHeight;

    public bool IsOutside(Vector3 position) => MathF.Abs(position.Y) > _camera.HalfHeight + 3 || MathF.Abs(position.X) > _camera.HalfHeight * _camera.Aspect + 3;

    public Vector3 GetRandomTop() => new(Dice.Float(-1, 1) * HalfWidth, _camera.HalfHeight + 2.5f, Object.Position.Z);

    private float HalfWidth => _camera.HalfHeight * _camera.Aspect * _pathsWidth;

    private async Promise SpawnRounds()
    {
        // The last one comes again for a child who has let much through.
        for (int round = 0; ; round = Math.Min(round + 1, _difficulty.rounds.Length - 1))
        {
            SetupRound(_difficulty.rounds[round]);
            while (_killedCount + _activeCount < _round.hazardCount)
            {
                var waves = _round.hazardSpawns.ToList();
                if (_round.shuffle)
                    waves.Shuffle();
                foreach (var wave in waves)
                    await SpawnHazardWave(wave);
            }
            while (_activeCount > 0)
                await Timeline.SkipFrame();
        }
    }

    private void SetupRound(GameRound round)
    {
        (_round, _killedCount) = (round, 0);
        _spots = _enemySpotsCollections[Dice.Int(0, _enemySpotsCollections.Length)];
        InitializeHazardPaths();
    }

    /// <summary>All ways from the top to the bottom that cross no place of a cup.</summary>
    private void InitializeHazardPaths()
    {
        _paths.Clear();
        for (int i = 0; i < PathSteps; i++)
            for (int k = 0; k < PathSteps; k++)
            {
                var path = new Segment3(At(i, _camera.HalfHeight + 2), At(k, -_camera.HalfHeight - 1));
                if (_spots.Children.All(spot => path.Distance2(new Vector2(spot.Position.X, spot.Position.Y)) > _spotRadius))
                    _paths.Add(path);
            }

        Vector3 At(int step, float height) => new(HalfWidth * (step * 2f / (PathSteps - 1) - 1), height, Object.Position.Z);
    }

    private async Promise SpawnHazardWave(HazardSpawnModel wave)
    {
        // A pass in which nothing may come must not stop the picture.
        await Timeline.SkipFrame();
        float limit = wave.limit.Random();
        while (limit <= _activeCount)
            await Timeline.SkipFrame();
        await Timeline.Delay(wave.timeout.Random());

        float gap = wave.interval.Random() / Math.Max(wave.count - 1, 1);
        int count = Math.Min(Math.Min((int)(limit - _activeCount), wave.count), FreeSpots().Count());
        if (wave.hazardType == HazardType.Remedy && (!_healthPanel.IsDamaged() || Dice.Int(0, 100) >= wave.spawnChancePercent))
            count = 0;
        count = Math.Min(count, _round.hazardCount - _killedCount);
        for (int i = 0; i < count; i++)
        {
            _activeCount++;
            Spawn(wave);
            await Timeline.Delay(gap);
        }
    }

    private void Spawn(HazardSpawnModel wave)
    {
        if (wave.hazardType == HazardType.Enemy)
        {
            var free = FreeSpots().ToList();
            if (free.Count == 0)
            {
                _activeCount--;
                return;
            }
            var enemy = SceneObject.Copy(_enemyTemplate, Object).Get<Enemy>()!;
            _enemies.Add(enemy);
            enemy.Init(this, free[Dice.Int(0, free.Count)], GetRandomTop(), wave, OnEnemyGone);
            return;
        }
        var path = _paths[Dice.Int(0, _paths.Count)];
        bool isHeart = wave.hazardType == HazardType.Remedy;
        Launch(isHeart ? _remedyTemplate : _cometTemplate, path.p0, Calc.Normal(path.p1 - path.p0) * wave.speed.Random(), OnHazardDestroy);
    }

    private IEnumerable<SceneObject> FreeSpots() => _spots.Children.Where(spot => !_enemies.Exists(enemy => enemy.Spot == spot));

    private void OnEnemyGone(Enemy enemy, bool byPlayer)
    {
        _enemies.Remove(enemy);
        OnHazardDestroy(byPlayer);
    }

    private void OnHazardDestroy(bool byPlayer)
    {
        _activeCount--;
        if (!byPlayer || _killedCount >= _round.hazardCount)
            return;
        _killedCount++;
        _messageBus.HazardDestroyed.Send();
    }
}
