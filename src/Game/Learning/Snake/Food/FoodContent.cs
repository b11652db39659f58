using Quarn.Core.Collections;

namespace RodIroze.Games.Snake;

/// <summary>All food in the earth.</summary>
public sealed class FoodContent : Component
{
    /// <summary>Lies before the worm at the start, and is what it wants first.</summary>
    [FromScene] private FoodController _first;

    /// <summary>Spreads the units over all places. With fewer places than units some are never seen.</summary>
    public void SetContent(SnakeItemSettings[] units)
    {
        int index = 0;
        foreach (var food in Object.FindAll<FoodController>().ShuffleElements().OrderBy(food => food != _first))
            food.SetContentUnit(units[index++ % units.Length]);
    }

    public void Init(SceneObject snake, float radius)
    {
        foreach (var food in Object.FindAll<FoodController>())
            food.Init(snake, radius);
    }

    /// <summary>The nearest that answers the unit and lies before the worm, which never turns back.</summary>
    public SceneObject? FindAhead(SnakeItemSettings unit, Vector3 snakePosition, float distance)
    {
        var nearest = Object.FindAll<FoodController>()
            .Where(food => food.IsActive && SnakeController.ContentUnitsEquals(unit, food.Unit) && food.Object.Position.X > snakePosition.X + 2 && DistanceOf(food) < distance)
            .MinBy(DistanceOf);
        return nearest == null ? null : nearest.Object;

        float DistanceOf(FoodController food) => Vector3.Distance(food.Object.Position, snakePosition);
    }
}
