namespace RodIroze.Games.Snake;

/// <summary>Smells what is near the mouth and can be eaten.</summary>
[Needs(typeof(Area))]
public sealed class SnakeMouthSensor : Component, IContacts
{
    private readonly List<FoodCollider> _contacts = [];
    private bool _isFoodNear;

    public event Action? Enter;

    public event Action? Exit;

    public void OnContact(in Contact contact)
    {
        if (contact.Other.Object.Get<FoodCollider>() is { } food)
            _contacts.Add(food);
    }

    public void OnContactEnded(in Contact contact)
    {
        if (contact.Other.Object.Get<FoodCollider>() is { } food)
            _contacts.Remove(food);
    }

    protected override void OnFrame()
    {
        bool isFoodNear = _contacts.Exists(static food => food.IsActive);
        if (isFoodNear == _isFoodNear)
            return;
        _isFoodNear = isFoodNear;
        (isFoodNear ? Enter : Exit)?.Invoke();
    }
}
