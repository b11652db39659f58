using Velko.Pool;

namespace MiniGames.Games.Quarn;

/// <summary>Has what flies ready before it is needed, and takes it back.</summary>
public sealed class ProjectileFactory : Component
{
    private readonly List<ProjectileBase> _flying = [];

    [FromScene] private ProjectileBase _projectileTemplate;
    [FromScene] private ProjectileBase _cometTemplate;
    [FromScene] private ProjectileBase _remedyTemplate;
    [FromScene] private Explosion _explosionTemplate;
    [FromScene] private int _poolSize = 5;
    [Inject] private PoolManager _pool;

    public ProjectileBase Create(HazardType type)
    {
        var projectile = _pool.Instantiate(TemplateOf(type), Object);
        _flying.Add(projectile);
        return projectile;
    }

    /// <summary>Everything that was made comes back, from whoever made it.</summary>
    public void Return(ProjectileBase projectile)
    {
        _flying.Remove(projectile);
        _pool.Destroy(projectile);
    }

    public void ExplodeAll()
    {
        foreach (var projectile in _flying.ToList())
        {
            projectile.Explosion();
            projectile.SendOnDestroy(byPlayer: false);
        }
    }

    protected override void OnStarted()
    {
        foreach (var type in (HazardType[])[HazardType.Comet, HazardType.Projectile, HazardType.Remedy])
            _pool.CreatePool(TemplateOf(type), _poolSize, deactivateAtCreation: true);
        _pool.CreatePool(_explosionTemplate, _poolSize, deactivateAtCreation: true);
    }

    private ProjectileBase TemplateOf(HazardType type) => type switch
    {
        HazardType.Projectile => _projectileTemplate,
        HazardType.Remedy => _remedyTemplate,
        _ => _cometTemplate,
    };
}
