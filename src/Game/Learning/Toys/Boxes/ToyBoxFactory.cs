namespace RodIroze.Games.MixMixBox;

public sealed class ToyBoxFactory : ToySetFactory<ToyBoxController>;
