namespace Zuraverov.Common.SubGames;

/// <summary>What of the house stands still during a small game.</summary>
public enum SubGameScenarioMode
{
    None,
    DisableCameraMotions,
    DisableAllMotions,
}
