namespace RodIroze.Games.Hide;

public sealed class HideColorScenarioInstaller : HideScenarioInstaller<HideColorTaskBuilder>;
