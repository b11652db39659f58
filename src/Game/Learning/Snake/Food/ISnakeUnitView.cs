namespace RodIroze.Games.Snake;

/// <summary>Shows something of what is eaten.</summary>
public interface ISnakeUnitView
{
    void SetContentUnit(SnakeItemSettings unit);
}
