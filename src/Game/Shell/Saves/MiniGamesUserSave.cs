using Quarn.Storage.UserModel;

namespace MetaGame;

/// <summary>How often each game was completed. That decides which task comes next.</summary>
public sealed class MiniGamesUserSave : QuarnUserModel<MiniGameUserSaveData>
{
    /// <summary>Always the same object for one game and content; a new one is stored with the next save.</summary>
    public MiniGameUserStatus GetStatus(string miniGameId, string contentId)
    {
        var status = userData.Status.Find(it => it.GameId == miniGameId && it.ContentId == contentId);
        if (status == null)
        {
            status = new MiniGameUserStatus(miniGameId, contentId);
            userData.Status.Add(status);
        }
        return status;
    }

    protected override void AfterLoad()
    {
        // It picks a row of the tasks.
        foreach (var status in userData.Status)
            status.RunIndex = Math.Max(status.RunIndex, 0);
    }
}
