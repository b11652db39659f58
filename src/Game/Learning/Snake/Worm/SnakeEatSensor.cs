namespace RodIroze.Games.Snake;

/// <summary>The worm's mouth tries what it touches. The rest of its head takes only what is wanted: who aims badly doesn't miss it.</summary>
[Needs(typeof(Area))]
public sealed class SnakeEatSensor : Component, IContacts
{
    [FromScene] private bool _onlyWanted;

    public event Action<SnakeItemSettings>? Eat;

    public event Action<SnakeItemSettings>? Spat;

    public Func<SnakeItemSettings, bool> CheckFood { get; set; } = static _ => false;

    public void OnContact(in Contact contact)
    {
        if (contact.Other.Object.Get<FoodCollider>() is not { IsActive: true } food)
            return;
        if (CheckFood(food.ContentUnit))
        {
            food.ReportEat();
            Eat?.Invoke(food.ContentUnit);
        }
        else if (!_onlyWanted)
        {
            food.ReportSpat();
            Spat?.Invoke(food.ContentUnit);
        }
    }
}
