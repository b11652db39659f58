namespace MetaGame;

public sealed class AppUserSaveData
{
    [Saved] private bool _isFirstLaunch = true;
    [Saved] private string _firstLaunchTime = "";
    [Saved] private bool _gotLastReward;

    public bool IsFirstLaunch { get => _isFirstLaunch; set => _isFirstLaunch = value; }

    /// <summary>A date as JSON text, quotes included; empty until it was set.</summary>
    public string FirstLaunchTime { get => _firstLaunchTime; set => _firstLaunchTime = value; }

    /// <summary>The analytics know that this child has won everything there is.</summary>
    public bool GotLastReward { get => _gotLastReward; set => _gotLastReward = value; }
}
