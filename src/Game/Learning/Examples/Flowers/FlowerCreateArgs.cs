namespace RodIroze.Games.Examples.Flowers;

/// <param name="Id">The name of its group.</param>
/// <param name="Sprite">What it looks like.</param>
/// <param name="CallBackAction">Called when the flower is tapped and not counted yet.</param>
/// <param name="Number">Shows how many flowers have been counted with this one.</param>
public readonly record struct FlowerCreateArgs(string Id, Sprite Sprite, Action<Flower> CallBackAction, CountNumber Number);
