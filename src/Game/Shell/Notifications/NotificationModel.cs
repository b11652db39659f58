namespace Utils.Notifications;

/// <summary>A reminder: so many days after the program was played last, at this time.</summary>
public sealed class NotificationModel
{
    public int day;
    public float hour;
    public float minute;
    public Term title;
    public Term text;
    public NotificationCondition condition;
}
