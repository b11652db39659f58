namespace Utils.Notifications;

/// <summary>Knows all conditions.</summary>
public sealed class NotificationConditionsController : Component
{
    [FromScene] private NotificationConditionBase[] _conditions = [];

    /// <summary>Whether all that a reminder names are true.</summary>
    public bool Check(NotificationCondition mask) => Array.TrueForAll(_conditions, it => !mask.HasFlag(it.condition) || it.Check());
}
