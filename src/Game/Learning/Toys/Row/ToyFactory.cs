namespace RodIroze.Games.MixMixBox;

public sealed class ToyFactory : ToySetFactory<ToyController>;
