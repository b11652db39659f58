using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.Asyncs;
using Utils.Analytics;
using Utils.UI;
using Utils.UI.Dialogs;
using Utils.UI.Fade;

namespace Utils.Notifications;

/// <summary>Asks parents, a few times at most, whether they want to be reminded of the program, and sees to it that they are. Each start puts the reminders off.</summary>
public sealed class NotificationsController : Component
{
    [FromScene] private List<NotificationModel> _fixedNotifications = [];
    [FromScene] private NotificationConditionsController _conditionsController;
    [FromScene] private NotificationsUserObject _notificationsUserObject;

    /// <summary>One occasion out of so many is taken.</summary>
    [FromScene] private int _askForNotificationPeriod = 3;
    [FromScene] private int _maxShowCount = 3;
    [Inject] private ParentalBox _parentalBox;
    [Inject] private Messages _messages;
    [Inject] private TivvleAnalytics _analytics;

    // Made for the first who wants them: not while the program starts.
    [Inject] private Lazy<DialogBox> _dialogBox;
    [Inject] private Lazy<PauseFade> _pauseFade;

    public bool IsAllowed => _notificationsUserObject.model.userAnswer == NotificationsUserAnswer.Allow;

    public async Promise AskForNotifications()
    {
        _notificationsUserObject.Load();
        var model = _notificationsUserObject.model;
        if (IsAllowed || model.showCounter >= _maxShowCount)
            return;
        if (model.askCounter == 0)
        {
            if (!await LocalNotificationsManager.IsAvailable().ToPromise())
                return;
            using var fade = await _pauseFade.Value.Lock().HeldBy(this);
            model.userAnswer = await IsWanted() ? NotificationsUserAnswer.Allow : NotificationsUserAnswer.Disallow;
            model.IncrementShowCounter();
            _analytics.ReportNotificationsResponse(model.showCounter, $"{model.userAnswer}");
        }
        model.IncrementAskCounter(_askForNotificationPeriod);
        _notificationsUserObject.Save();
    }

    public void ScheduleIfUserAllow()
    {
        _notificationsUserObject.Load();
        // Also those that were allowed in saves which have gone since.
        LocalNotificationsManager.CancellAll();
        if (!IsAllowed)
            return;
        foreach (var reminder in _fixedNotifications)
            if (_conditionsController.Check(reminder.condition))
                LocalNotificationsManager.Schedule(
                    DateTime.Today.AddDays(reminder.day).AddHours(reminder.hour).AddMinutes(reminder.minute) - DateTime.Now, reminder.title.Text ?? "", reminder.text.Text ?? "");
    }

    public void Disallow()
    {
        _notificationsUserObject.model.userAnswer = NotificationsUserAnswer.Disallow;
        _notificationsUserObject.Save();
        LocalNotificationsManager.CancellAll();
    }

    protected override void OnCreated()
    {
        ScheduleIfUserAllow();
        Terms.Changed += ScheduleIfUserAllow;
    }

    protected override void OnDestroyed() => LocalNotificationsManager.Finish();

    // Only grown-ups allow it.
    private async Promise<bool> IsWanted() =>
        await _dialogBox.Value.AskParents(_messages.notificationsQuestion.Text ?? "") == DialogBoxResult.Yes && await _parentalBox.ShowDialog() == ParentalResult.Success;
}
