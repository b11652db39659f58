using Quarn.Controls.Layout;
using Utils.Notifications;

namespace GamesStartScene.Settings;

/// <summary>Whoever has allowed reminders can do without them again, and keeps all that the child has made.</summary>
[OwnScenesOnly]
public sealed class ReminderSettings : Component
{
    [FromScene] private LayoutRectPointerEvents _stopButton;
    [Inject] private NotificationsController _notifications;

    protected override void OnCreated()
    {
        _stopButton.Object.Active = _notifications.IsAllowed;
        _stopButton.Click += _ =>
        {
            _notifications.Disallow();
            _stopButton.Object.Active = false;
        };
    }
}
