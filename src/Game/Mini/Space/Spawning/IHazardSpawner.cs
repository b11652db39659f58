namespace MiniGames.Games.Quarn;

/// <summary>Sends hazards of one kind, and knows those that are under way.</summary>
public interface IHazardSpawner
{
    int HazardCount { get; }

    /// <param name="model">Of its kind.</param>
    /// <param name="onHazardDestroyCallback">Told once how it ended: whether the child has disposed of it.</param>
    void Spawn(HazardModelBase model, Action<bool> onHazardDestroyCallback);
}
