namespace Utils.Notifications;

/// <summary>Tells whether one of the conditions that reminders name is true now.</summary>
public abstract class NotificationConditionBase : Component
{
    [FromScene] public NotificationCondition condition;

    public abstract bool Check();
}
