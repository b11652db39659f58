namespace RodIroze.Games.MixMixBox;

public sealed class MixBoxScenarioInstaller : ToysInstaller<ToyBoxManager>;
