namespace MetaGame;

/// <summary>After how many gifts, and after how many finished games, parents are asked for a rating.</summary>
public sealed class RateUsConfig : Asset
{
    [FromScene] private int _firstRewardCount = 2;
    [FromScene] private int _nextRateUsGap = 3;
    [FromScene] private int _maxRateUsCount = 5;

    [FromScene] private int finishedGameStartCount = 3;
    [FromScene] private int finishedGameStepCount = 2;

    public bool IsDueAfterGames(int finishedGames)
    {
        int more = finishedGames - finishedGameStartCount;
        return more == 0 || (more > 0 && finishedGameStepCount > 0 && more % finishedGameStepCount == 0);
    }

    public bool IsDue(int rewards)
    {
        int more = rewards - _firstRewardCount;
        return more == 0 || (more > 0 && more <= _nextRateUsGap * _maxRateUsCount && more % _nextRateUsGap == 0);
    }
}
