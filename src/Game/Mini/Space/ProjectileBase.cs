using Quarn.Core.Asyncs;

namespace MiniGames.Games.SpaceShield;

/// <summary>What flies: biscuits and peppermints to be stopped, hearts to be caught. It tells its owner once how it ended.</summary>
public sealed class ProjectileBase : Component
{
    [FromScene] private HazardType _kind = HazardType.Comet;
    [FromScene] private float _radius = 0.7f;
    [FromScene] private SceneObject _view;
    [FromScene] private SceneObject? _explosion;
    [FromScene] private Speaker? _sound;

    /// <summary>It points where it flies.</summary>
    [FromScene] private bool _turns = true;
    [FromScene] private float _reflectionSpeed = 1.6f;
    [FromScene] private float _explosionSeconds = 0.5f;

    /// <summary>A heart lies on the ground for so long.</summary>
    [FromScene] private float _lieSeconds = 4;
    private GameSpawner _spawner;
    private Vector3 _velocity;
    private Action<bool>? _onDestroy;
    private bool _hasLanded;

    /// <summary>The shield has thrown it back.</summary>
    public bool IsReflected { get; private set; }

    /// <param name="onDestroy">Told whether the child has disposed of it.</param>
    public void Init(GameSpawner spawner, Vector3 from, Vector3 velocity, Action<bool> onDestroy)
    {
        (_spawner, _velocity, _onDestroy) = (spawner, velocity, onDestroy);
        Object.Position = from;
        Object.Active = true;
        if (_turns)
            Object.Angles = new Vector3(0, 0, MathF.Atan2(velocity.Y, velocity.X) * 180 / MathF.PI + 90);
    }

    /// <summary>It bursts, and its owner hears nothing more of it.</summary>
    public void Explode()
    {
        _onDestroy = null;
        _velocity = Vector3.Zero;
        Object.Promise(ExplodeAsync);
    }

    protected override void OnFrame()
    {
        if (_onDestroy == null || _hasLanded)
            return;
        Object.Position += _velocity * Clock.Delta;
        if (!IsReflected && _spawner.Shield.Touches(Object.Position, _radius))
            TouchShield();
        else if (IsReflected && _spawner.HitEnemy(Object.Position, _radius))
            End(byPlayer: false);
        else if (_kind != HazardType.Remedy && !IsReflected && _spawner.HitPlayer(Object.Position, _radius))
            End(byPlayer: false);
        else if (_kind == HazardType.Remedy && _spawner.IsOnGround(Object.Position))
            Object.Promise(LandAsync);
        else if (_spawner.IsOutside(Object.Position))
            Leave();
    }

    private void TouchShield()
    {
        _spawner.Shield.Bounce();
        _sound?.Play();
        if (_kind == HazardType.Projectile)
        {
            IsReflected = true;
            _velocity *= -_reflectionSpeed;
            return;
        }
        if (_kind == HazardType.Remedy)
            _spawner.CatchHeart(Object);
        End(byPlayer: _kind == HazardType.Comet);
    }

    private void End(bool byPlayer)
    {
        var onDestroy = _onDestroy;
        Explode();
        onDestroy?.Invoke(byPlayer);
    }

    private void Leave()
    {
        var onDestroy = _onDestroy;
        _onDestroy = null;
        Object.Destroy();
        onDestroy?.Invoke(_kind == HazardType.Comet);
    }

    private async Promise LandAsync()
    {
        _hasLanded = true;
        _velocity = Vector3.Zero;
        await Timeline.Delay(_lieSeconds);
        if (_onDestroy != null)
            Leave();
    }

    private async Promise ExplodeAsync()
    {
        _view.Active = false;
        if (_explosion != null)
            _explosion.Active = true;
        await Timeline.Delay(_explosionSeconds);
        Object.Destroy();
    }
}
