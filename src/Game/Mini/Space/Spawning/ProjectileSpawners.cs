namespace MiniGames.Games.Quarn;

/// <summary>Sends things down a free path.</summary>
public abstract class ProjectileSpawner(HazardType type, SpawnSystemHelper spawnHelper, ProjectileFactory projectileFactory) : IHazardSpawner
{
    private readonly List<ProjectileBase> _hazards = [];
    private Action<bool>? _onDestroy;

    public int HazardCount => _hazards.Count;

    public void Spawn(HazardModelBase model, Action<bool> onHazardDestroyCallback)
    {
        _onDestroy = onHazardDestroyCallback;
        var path = spawnHelper.GetRandomPath();
        var hazard = projectileFactory.Create(type);
        _hazards.Add(hazard);
        hazard.Init(path.p0, path.p1 - path.p0, SpeedOf(model), OnHazardDestroy);
    }

    protected abstract float SpeedOf(HazardModelBase model);

    /// <summary>What the game hears of it.</summary>
    protected virtual bool Counts(bool byPlayer) => byPlayer;

    private void OnHazardDestroy(ProjectileBase hazard, bool byPlayer)
    {
        _hazards.Remove(hazard);
        projectileFactory.Return(hazard);
        _onDestroy?.Invoke(Counts(byPlayer));
    }
}

public sealed class CometSpawner(SpawnSystemHelper spawnHelper, ProjectileFactory projectileFactory)
    : ProjectileSpawner(HazardType.Comet, spawnHelper, projectileFactory)
{
    protected override float SpeedOf(HazardModelBase model) => ((CometModel)model).speed.Random();
}

/// <summary>Hearts help, and never count.</summary>
public sealed class RemedySpawner(SpawnSystemHelper spawnHelper, ProjectileFactory projectileFactory)
    : ProjectileSpawner(HazardType.Remedy, spawnHelper, projectileFactory)
{
    protected override float SpeedOf(HazardModelBase model) => ((RemedyModel)model).speed.Random();

    protected override bool Counts(bool byPlayer) => false;
}
