namespace RodIroze.Games.Snake;

/// <summary>What the worm's mouth meets.</summary>
[Needs(typeof(Area))]
public sealed class FoodCollider : Component, ISnakeUnitView
{
    public event Action? Eat;

    public event Action? Spat;

    /// <summary>It can be eaten.</summary>
    public bool IsActive { get; set; } = true;

    public SnakeItemSettings ContentUnit { get; private set; } = null!;

    public void SetContentUnit(SnakeItemSettings unit) => ContentUnit = unit;

    public void ReportEat() => Eat?.Invoke();

    public void ReportSpat() => Spat?.Invoke();
}
