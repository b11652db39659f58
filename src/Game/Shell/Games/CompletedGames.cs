using Metagame;

namespace MetaGame;

/// <summary>
/// Where a game of any kind counts as completed, right after its last right answer: from then on its gift and its count are safe,
/// whatever happens while it is celebrated, and that begins here too.
/// </summary>
public sealed class CompletedGames
{
    [Inject] private MiniGamesUserSave _userSave;
    [Inject] private RewardUserSave _rewardUserSave;
    [Inject] private StatisticsUserObject _statistics;
    [Inject] private GameEnding _ending;

    public void Complete(string gameId) => Complete(_userSave.GetStatus(gameId, ""));

    public void Complete(MiniGameUserStatus status)
    {
        // The gift first: the program may end at any moment.
        _rewardUserSave.Owe();
        status.IncrementRunIndex();
        _userSave.Save();
        _statistics.Load();
        _statistics.model.finishedGameCount++;
        _statistics.Save();
        _ending.Celebrate();
    }
}
