namespace RodIroze.Games.MixMixBox;

public sealed class ToyManager : ToySetManager<ToyController>;
