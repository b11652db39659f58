namespace RodIroze.Games.MixMixBox;

public sealed class ToyBoxManager : ToySetManager<ToyBoxController>;
