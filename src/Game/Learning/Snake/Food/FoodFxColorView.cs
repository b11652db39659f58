namespace RodIroze.Games.Snake;

/// <summary>Crumbs have the colour of the food.</summary>
public sealed class FoodFxColorView : Component, ISnakeUnitView
{
    [Inject] private EduColorWormContentConfig _contentConfig;

    public void SetContentUnit(SnakeItemSettings unit)
    {
        foreach (var particles in Object.FindAll<Particles>(inactive: true))
            particles.Color = _contentConfig.GetFood(unit.Color).FoodColor;
    }
}
