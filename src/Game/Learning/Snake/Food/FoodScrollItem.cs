namespace RodIroze.Games.Snake;

/// <summary>Marks what lies in the earth and moves with it.</summary>
public sealed class FoodScrollItem : Component;
