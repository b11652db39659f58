namespace RodIroze.Games.StarsFigures;

public sealed class CatchStarTaskBuilderChooser : Component
{
    /// <summary>None when nobody knows the task sheet.</summary>
    public CatchStarTaskBuilder? ChooseTaskBuilder(string database) =>
        Object.FindAll<CatchStarTaskBuilder>().Find(it => it.IsDatabaseSupported(database));
}
