namespace RodIroze.Games.Hide;

public sealed class HideNumberScenarioInstaller : HideScenarioInstaller<HideNumberTaskBuilder>;
