namespace Utils.Notifications;

/// <summary>When a reminder makes sense.</summary>
[Flags]
public enum NotificationCondition
{
    None = 0,
    HasRewards = 4,
}
