namespace GamesStartScene.Reward;

/// <param name="CompeteGame">The game that was just completed, or nothing.</param>
public readonly record struct RewardAgs(string CompeteGame);
