using CoreUtils.Core;

namespace MetaGame;

/// <summary>The rewards that the child has won. Only stickers stand here by name; the doll house keeps its own.</summary>
public sealed class RewardUserSave : HashUserSave<RewardUserSaveData, string>
{
    [FromScene] private int _rewardDaysPeriod = 1;

    /// <summary>How far the sequence of rewards has come.</summary>
    public int RewardIndex => userData.RewardIndex;

    /// <summary>Rewards since the count last began anew.</summary>
    public int OwnedCount => userData.OwnedCount;

    public bool IsRewardOwned(string rewardId) => HasValue(rewardId);

    /// <summary>Remembers that the child has completed a game, until it owns its next reward.</summary>
    public void Owe()
    {
        userData.IsOwed = true;
        Save();
    }

    public void OwnReward(string rewardId)
    {
        if (HasValue(rewardId))
            return;
        AddValue(rewardId);
        // Saves both in one file, so that no reward is ever owned without its step in the sequence.
        IncrementRewardIndex();
    }

    public void IncrementRewardIndex()
    {
        userData.RewardIndex++;
        userData.LastOwnedTime = IndependentTimeHelper.Default.GetIndependentTime();
        userData.OwnedCount++;
        userData.IsOwed = false;
        Save();
    }

    /// <summary>The count begins anew on a later day.</summary>
    public void RefreshOwnedCount()
    {
        var now = IndependentTimeHelper.Default.GetIndependentTime();
        // A clock that was wrong once must not hold the count for years.
        if (IndependentTimeHelper.Default.IsEllapsedDays(now, userData.LastOwnedTime, _rewardDaysPeriod) || userData.LastOwnedTime.time > now.time)
            userData.OwnedCount = 0;
    }

    protected override void AfterLoad()
    {
        base.AfterLoad();
        // It picks a step of the sequence.
        userData.RewardIndex = Math.Clamp(userData.RewardIndex, 0, int.MaxValue / 2);
    }
}
