namespace MiniGames.Core;

/// <summary>A difficulty for children who have completed so many games, both ends included.</summary>
public abstract class GamesDifficulty : Asset
{
    [FromScene] private int minGamesCount;

    /// <summary>0: no end.</summary>
    [FromScene] private int maxGamesCount = 3;

    /// <summary>The first that fits, else the last.</summary>
    public static T Choose<T>(IReadOnlyList<T> difficulties, int gamesComplete) where T : GamesDifficulty =>
        difficulties.FirstOrDefault(difficulty => difficulty.Check(gamesComplete)) ?? difficulties[^1];

    public bool Check(int gamesComplete) => gamesComplete >= minGamesCount && (maxGamesCount == 0 || gamesComplete <= maxGamesCount);
}
