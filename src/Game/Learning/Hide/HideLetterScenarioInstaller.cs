namespace RodIroze.Games.Hide;

public sealed class HideLetterScenarioInstaller : HideScenarioInstaller<HideLetterTaskBuilder>;
