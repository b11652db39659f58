namespace RodIroze.Games.CatchFish;

public sealed class CatchFishTaskBuilderChoser : Component
{
    /// <summary>None when nobody knows the task sheet.</summary>
    public CatchFishTaskBuilder? ChooseTaskBuilder(string database) =>
        Object.FindAll<CatchFishTaskBuilder>().Find(it => it.IsDatabaseSupported(database));
}
