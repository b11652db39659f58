namespace MetaGame;

/// <summary>After how many gifts of a day parents are asked for a rating.</summary>
public sealed class RateUsConfig : Asset
{
    [FromScene] private int _firstRewardCount = 2;
    [FromScene] private int _nextRateUsGap = 3;
    [FromScene] private int _maxRateUsCount = 5;

    public bool IsDue(int rewards)
    {
        int more = rewards - _firstRewardCount;
        return more == 0 || (more > 0 && more <= _nextRateUsGap * _maxRateUsCount && more % _nextRateUsGap == 0);
    }
}
