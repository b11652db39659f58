namespace MiniGames.Games.Quarn;

/// <summary>Throws a peppermint, and no second one while the first is in the air.</summary>
public sealed class EnemyAttack : Component
{
    [FromScene] private SceneObject shellSpawnPoint;
    [Inject] private ProjectileFactory _projectileFactory;
    private EnemyModel _model;
    private float _nextTimeShot;
    private bool _isGreenLight;

    public bool IsReady => _isGreenLight && Clock.Now >= _nextTimeShot;

    public void Init(EnemyModel model)
    {
        _model = model;
        Reset();
    }

    public void Reset()
    {
        _isGreenLight = true;
        _nextTimeShot = Clock.Now + _model.afterAttackTime.Random();
    }

    public void Shoot()
    {
        _isGreenLight = false;
        var shot = _projectileFactory.Create(HazardType.Projectile);
        shot.Init(shellSpawnPoint.Position, -Object.Up, _model.projectileSpeed.Random(), OnProjectileDestroyed);
    }

    private void OnProjectileDestroyed(ProjectileBase shot, bool byPlayer)
    {
        _projectileFactory.Return(shot);
        Reset();
    }
}
