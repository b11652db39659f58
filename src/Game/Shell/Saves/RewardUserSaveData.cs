using CoreUtils.Core;

namespace MetaGame;

/// <summary>The owned rewards, and how far the order of rewards has come.</summary>
public sealed class RewardUserSaveData : StringsSaveData
{
    [Saved] private int _rewardIndex;
    [Saved] private IndependentTime _lastOwnedTime = new();
    [Saved] private int _ownedCount;
    [Saved] private bool _isOwed;

    public int RewardIndex { get => _rewardIndex; set => _rewardIndex = value; }

    public IndependentTime LastOwnedTime { get => _lastOwnedTime; set => _lastOwnedTime = value; }

    public int OwnedCount { get => _ownedCount; set => _ownedCount = value; }

    /// <summary>A game is completed, and its reward not owned yet.</summary>
    public bool IsOwed { get => _isOwed; set => _isOwed = value; }
}
