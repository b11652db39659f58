using Quarn.Core.Asyncs;

namespace MiniGames.Games.SpaceShield;

/// <summary>A flying cup. It hops to its place, aims, throws its peppermints and leaves, unless one comes back to it.</summary>
public sealed class Enemy : Component
{
    [FromScene] private SceneObject _lamps;
    [FromScene] private SceneObject _aim;
    [FromScene] private Line _laser;
    [FromScene] private Picture _view;
    [FromScene] private Sprite[] _skins = [];
    [FromScene] private SceneObject _shot;
    [FromScene] private Speaker _throwSound;
    [FromScene] private Speaker _destroyedSound;
    [FromScene] private float _jumpSeconds = 1.6f;
    [FromScene] private float _jumpHeight = 1;
    [FromScene] private float _rebound = 0.35f;
    [FromScene] private float _fallSeconds = 1.1f;
    private GameSpawner _spawner;
    private HazardSpawnModel _model;
    private Action<Enemy, bool> _onDestroy;
    private bool _isShotAway;

    public SceneObject Spot { get; private set; }

    /// <summary>It can be hit, from its arrival on.</summary>
    public bool IsAlive { get; private set; } = true;

    public void Init(GameSpawner spawner, SceneObject spot, Vector3 from, HazardSpawnModel model, Action<Enemy, bool> onDestroy)
    {
        (_spawner, Spot, _model, _onDestroy) = (spawner, spot, model, onDestroy);
        _view.Sprite = _skins[Dice.Int(0, _skins.Length)];
        Object.Position = from;
        Object.Active = true;
        Object.Promise(LifeCycle);
    }

    /// <summary>Its own peppermint, or another cup's, has come back.</summary>
    public void Hit()
    {
        Leave(byPlayer: true);
        Object.CancelPromise(LifeCycle);
        Tween.Kill(Object);
        ShowAim(false);
        _destroyedSound.Play();
        Object.Promise(FallAsync);
    }

    /// <summary>The game is over.</summary>
    public void GoAway()
    {
        if (!IsAlive)
            return;
        IsAlive = false;
        Object.CancelPromise(LifeCycle);
        Tween.Kill(Object);
        ShowAim(false);
        Object.Promise(JumpAwayAsync);
    }

    private async Promise LifeCycle()
    {
        await Tween.Jump(Object, Spot.Position, _jumpHeight, _jumpSeconds).By(Ease.OutCubic).ToPromise();
        // Its plate looks straight at the track.
        var target = _spawner.Shield.OnTrack(Object.Position);
        var way = target - Object.Position;
        await Tween.Turn(Object, new Vector3(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI + 90), 0.3f).ToPromise();
        for (int i = 0; i < _model.shotCount; i++)
        {
            await Timeline.Delay(_model.afterAttackTime.Random());
            _laser.Points = [new Vector3(0, -0.8f, 0), new Vector3(0, -way.Length(), 0)];
            _aim.Position = target;
            ShowAim(true);
            await Timeline.Delay(_model.prewarmTime.Random());
            ShowAim(false);
            Shoot(Calc.Normal(way));
            await Tween.Punch(Object, Pose.Position, -Calc.Normal(way) * _rebound, 0.6f, 2).ToPromise();
            while (_isShotAway)
                await Timeline.SkipFrame();
        }
        await JumpAwayAsync();
    }

    private void Shoot(Vector3 way)
    {
        _throwSound.Play();
        _isShotAway = true;
        _spawner.Launch(_shot, Object.Position + way, way * _model.speed.Random(), _ => _isShotAway = false);
    }

    private void ShowAim(bool value) => _lamps.Active = _aim.Active = _laser.Object.Active = value;

    private async Promise JumpAwayAsync()
    {
        IsAlive = false;
        await Tween.Jump(Object, _spawner.GetRandomTop(), _jumpHeight, _jumpSeconds).By(Ease.InCubic).ToPromise();
        _onDestroy(this, false);
        Object.Destroy();
    }

    private void Leave(bool byPlayer)
    {
        IsAlive = false;
        _onDestroy(this, byPlayer);
    }

    /// <summary>It tips over and tumbles off.</summary>
    private async Promise FallAsync()
    {
        var fall = new Vector3(Object.Position.X + MathF.CopySign(4, Object.Position.X), -12, Object.Position.Z);
        await Tween.Line()
            .With(Tween.Jump(Object, fall, 3, _fallSeconds))
            .With(Tween.Turn(Object, new Vector3(0, 0, 540), _fallSeconds, shortest: false))
            .ToPromise();
        Object.Destroy();
    }
}
