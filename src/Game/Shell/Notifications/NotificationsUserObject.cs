using QuarnUser;

namespace Utils.Notifications;

public enum NotificationsUserAnswer { None, Allow, Disallow }

public sealed class NotificationsUserModel : UserModel
{
    public NotificationsUserAnswer userAnswer;

    /// <summary>The question is due when this is 0.</summary>
    public int askCounter;
    public int showCounter;

    public void IncrementShowCounter() => showCounter++;

    public void IncrementAskCounter(int max) => askCounter = askCounter < max - 1 ? askCounter + 1 : 0;
}

/// <summary>What parents have answered. Whoever begins anew is asked anew, and until then nothing comes.</summary>
public sealed class NotificationsUserObject : LocalUserModel<NotificationsUserModel>
{
    public override void Clear()
    {
        base.Clear();
        LocalNotificationsManager.CancellAll();
    }
}
