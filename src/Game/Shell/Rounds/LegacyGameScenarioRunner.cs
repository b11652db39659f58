namespace MetaGame.MiniGames;

/// <summary>Plays a mini game's scene under the exit menu of the educational games.</summary>
public sealed class LegacyGameScenarioRunner(EduGameExitMenu exitMenu) : ScenarioExitMenuRunner<RodIrozEceneResult, EduGameArgs>(exitMenu);
