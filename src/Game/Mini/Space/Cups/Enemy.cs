using Quarn.Core.Asyncs;
using QuarnGeometry;
using Velko.Pool;

namespace MiniGames.Games.Quarn;

/// <summary>A flying cup. It hops to its place, aims, throws its peppermints and leaves, unless one comes back to it.</summary>
public sealed class Enemy : Component, IContacts
{
    [FromScene] private EnemyAttack _attack;
    [FromScene] private EnemyMovement _movement;
    [FromScene] private EnemyView _view;
    [Inject] private QuarnGameController _gameController;
    [Inject] private QuarnSoundController _soundController;
    [Inject] private PoolManager _pool;
    private BezierCurvesFilter _splineFilter;
    private EnemySpot _spot;
    private EnemyModel _enemyModel;
    private SpawnSystemHelper _spawnHelper;
    private Action<Enemy, EnemySpot, bool> _onDestroy;
    private Vector3 _target;

    /// <summary>It can be hit, from its arrival on.</summary>
    public bool IsAlive { get; private set; }

    /// <param name="onDestroy">Told once: whether the child has hit it.</param>
    public void Init(EnemySpot spot, EnemyModel model, SpawnSystemHelper helper, Action<Enemy, EnemySpot, bool> onDestroy)
    {
        (_spot, _enemyModel, _spawnHelper, _onDestroy) = (spot, model, helper, onDestroy);
        IsAlive = true;
        Object.Position = helper.GetRandomTop();
        Object.Active = true;
        _attack.Init(model);
        _view.ChangeSkin();
        Calm();
        Object.Promise(LifeCycle);
    }

    /// <summary>The game is over.</summary>
    public void GoAway()
    {
        if (!IsAlive)
            return;
        Break();
        Object.Promise(JumpAwayAsync);
    }

    /// <summary>Its own peppermint, or another cup's, has come back.</summary>
    public void OnContact(in Contact contact)
    {
        if (!IsAlive || contact.Other.Object.Get<ProjectileBase>() is not { IsReflected: true } shot)
            return;
        shot.CreateExplosion(Object.Position);
        shot.SendOnDestroy(byPlayer: true);
        Break();
        _soundController.Play(AudioName.EnemyDestroyed);
        Object.Promise(FallAsync);
        _onDestroy(this, _spot, true);
    }

    protected override void OnCreated() => _splineFilter = new BezierCurvesFilter([_gameController.ShieldSpline]);

    // Its plate looks straight at the shield's track.
    protected override void OnFrame()
    {
        if (!IsAlive || !_splineFilter.Projection(Object.Position, out var nearest))
            return;
        _target = nearest.projection with { Z = Object.Position.Z };
        var way = _target - Object.Position;
        Object.Angles = new Vector3(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI + 90);
    }

    private async Promise LifeCycle()
    {
        _soundController.Play(AudioName.EnemyAppear);
        await _movement.DoJumpTo(_spot).ToPromise();
        await Timeline.Delay(_enemyModel.initialTime.Random());
        for (int i = 0; i < _enemyModel.shotCount; i++)
        {
            await WaitForAttack();
            _view.ShowLaserBeam(_target);
            _soundController.Play(AudioName.EnemyShowLaser);
            await _view.ShowPrewarmLights(_enemyModel.prewarmTime.Random()).ToPromise();
            Calm();
            _attack.Shoot();
            _soundController.Play(AudioName.EnemyAttack);
            await _movement.DoAttackRebound().ToPromise();
        }
        await WaitForAttack();
        await JumpAwayAsync();
    }

    private async Promise WaitForAttack()
    {
        while (!_attack.IsReady)
            await Timeline.SkipFrame();
    }

    private async Promise JumpAwayAsync()
    {
        IsAlive = false;
        _soundController.Play(AudioName.EnemyAppear);
        await _movement.DoJumpBackTo(_spawnHelper.GetRandomTop()).ToPromise();
        _onDestroy(this, _spot, false);
        _pool.Destroy(this);
    }

    private async Promise FallAsync()
    {
        await _movement.DoFall().ToPromise();
        _pool.Destroy(this);
    }

    private void Break()
    {
        IsAlive = false;
        Object.CancelPromise(LifeCycle);
        Tween.Kill(Object);
        Calm();
    }

    private void Calm()
    {
        _view.HideLaserBeam();
        _view.HidePrewarmLights();
    }
}
