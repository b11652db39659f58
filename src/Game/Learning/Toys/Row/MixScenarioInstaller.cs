namespace RodIroze.Games.MixMixBox;

public sealed class MixScenarioInstaller : ToysInstaller<ToyManager>;
