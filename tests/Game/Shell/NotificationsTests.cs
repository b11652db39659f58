using System.Runtime.Versioning;
using Quarn.Analytics.Service;
using Quarn.Bootstrap.Dialogs.Parental;
using Utils.Notifications;
using Zuraverov.Config.UserObjects;

namespace Tests.Shell;

/// <summary>Stand-ins take the place of the system's programs and of the user's folders.</summary>
[Platform("Linux"), SupportedOSPlatform("linux")]
public class NotificationsTests
{
    private readonly Dictionary<string, string?> _environment = [];
    private string _system, _units;
    private Play _play;

    private static NotificationsController Notifications => Scenes.Find<NotificationsController>()!;

    private string[] Reminders => Directory.Exists(_units) ? [.. Directory.GetFiles(_units, "*.service").Order().Select(File.ReadAllText)] : [];

    private string Calls => File.ReadAllText(Path.Combine(_system, "calls"));

    [SetUp]
    public void SetUp()
    {
        _system = Directory.CreateTempSubdirectory("quarn-system").FullName;
        _units = Path.Combine(_system, "systemd", "user");
        Set("PATH", $"{_system}:{Environment.GetEnvironmentVariable("PATH")}");
        Set("XDG_CONFIG_HOME", _system);
        Set("XDG_DATA_HOME", Path.GetTempPath().TrimEnd('/'));
        Install("systemctl", $"echo UnitPath=/etc/systemd/user {_units}");
        Install("systemd-run", "");
        _play = Play.Scene("ZuraVerov");
        _play.Until(() => Sight.Free("GiftsButton") != null);
    }

    [TearDown]
    public void TearDown()
    {
        _play.Dispose();
        foreach (var (name, value) in _environment)
            Environment.SetEnvironmentVariable(name, value);
        Directory.Delete(_system, recursive: true);
    }

    [TestCase("Window/NoReminders")]
    [TestCase("Resets/Games")]
    public void ParentsAllowRemindersBetweenTwoGiftsAndTakeThemBackInTheSettings(string button)
    {
        WinTwoBoxes();
        OpenBox();
        _play.Await(() => Sight.Free("Parents/Panel/Buttons/First/Button") != null);
        _play.Wait(1);
        _play.Tap("Parents/Panel/Buttons/First/Button");
        _play.Wait(2);
        AnswerSum();
        OpenBox();
        LocalNotificationsManager.Finish();

        Assert.That(Reminders, Has.Length.EqualTo(3));
        Assert.That(Reminders[0], Does.Contain("\"Quarn: a little game today?\""));
        Assert.That(Directory.GetFiles(_units, "*.timer").Order().Select(File.ReadAllText).First(), Does.Contain($"OnCalendar={DateTime.Today.AddDays(3):yyyy-MM-dd} 17:00:00"));
        Assert.That(Calls, Does.Contain("--user enable --now quarn-reminder-"));
        Assert.That(File.ReadAllText(EventLog.FileName), Does.Contain("NotificationsResponse").And.Contain("Allow"));

        // All is won by now, and they speak another language.
        Scenes.Find<ZuraVerovItemsUserObject>()!.SetOwnAll();
        Terms.Code = "ru";
        LocalNotificationsManager.Finish();
        Assert.That(Reminders, Has.Length.EqualTo(2));
        Assert.That(Reminders[0], Does.Contain("\"Quarn: поиграем сегодня?\""));

        _play.Restart("GamesStart");
        _play.Tap("Gear");
        _play.Wait(1);
        AnswerSum();
        if (button.StartsWith("Resets"))
            _play.Tap("Window/Progress");
        _play.Tap(button);
        if (button.StartsWith("Resets"))
            _play.Tap("Question/Yes");
        _play.Wait(1);
        LocalNotificationsManager.Finish();
        Assert.That(Directory.GetFiles(_units), Is.Empty);
        Assert.That(Calls, Does.Contain("--user disable --now quarn-reminder-"));
    }

    // A child can say yes, but not solve the sum.
    [Test]
    public void WhoeverRefusesIsAskedOnceInThreeOccasionsAndThreeTimesAtMost()
    {
        var asked = new List<int>();
        for (int occasion = 1; occasion <= 12; occasion++)
        {
            var asking = Notifications.AskForNotifications();
            _play.Await(() => asking.IsCompleted || Sight.Free("Parents/Panel/Buttons/First/Button") != null);
            if (asking.IsCompleted)
                continue;
            asked.Add(occasion);
            _play.Wait(1);
            _play.Tap($"Parents/Panel/Buttons/{(occasion == 1 ? "First" : "Second")}/Button");
            _play.Wait(2);
            if (occasion == 1)
                _play.Tap("ParentalDialog/Close");
            _play.Until(() => asking.IsCompleted);
        }

        Assert.That(asked, Is.EqualTo(new[] { 1, 4, 7 }));
        Assert.That(Reminders, Is.Empty);
    }

    [TestCase("systemctl", "echo Failed to connect to bus >&2; exit 1", "Failed to connect to bus")]
    [TestCase("systemctl", "echo UnitPath=/etc/systemd/user", "doesn't read")]
    [TestCase("systemd-run", "echo No such name >&2; exit 1", "No such name")]
    public void WhereNoneCanComeNobodyIsAskedAndTheLogSaysWhy(string program, string script, string reason)
    {
        Install(program, script);
        var asking = Notifications.AskForNotifications();
        _play.Await(() => asking.IsCompleted);

        Assert.That(File.ReadAllText(Path.Combine(Folders.Saves, "quarn.log")), Does.Contain("Nobody is asked about reminders").And.Contain(reason));
        Assert.That(Scenes.Find<NotificationsUserObject>()!.model.showCounter, Is.Zero);
    }

    // The service manager reads lines, quotes, $ and %; the shell would read ` and $; desktops read markup.
    [Test]
    public void TextsStayTexts()
    {
        var reminder = new DesktopReminder("/home", new DateTime(2030, 5, 1, 17, 0, 0), "\"; rm -rf $HOME %h `id`\nExecStart=evil", "<b>Tom & \\Jerry");

        Assert.That(reminder.Service.Trim().Split('\n'), Has.Length.EqualTo(2));
        Assert.That(reminder.Service, Does.Contain("""
             "\"; rm -rf $$HOME %%h `id`\x0aExecStart=evil" "&lt;b&gt;Tom &amp; \\Jerry" "quarn-reminder-20300501-170000" "/home"
            """));
    }

    private void AnswerSum()
    {
        _play.Tap("Answers/" + Scenes.FindAll<ParentalDialogAnswerView>().Find(view => view.ParentalAnswer.IsCorrect)!.Object.Name);
        _play.Wait(1);
    }

    private void WinTwoBoxes()
    {
        var gifts = Scenes.Find<ZuraVerovItemsUserObject>()!;
        for (int i = 0; i < 5; i++)
            gifts.Own(gifts.rewardOrders[0].GetReward(gifts)!);
        _play.Restart("ZuraVerov");
    }

    private void OpenBox()
    {
        _play.Until(() => Sight.Free("PauseFade/Night") != null);
        for (int tap = 0; tap < 3; tap++)
        {
            _play.Wait(1);
            _play.Tap("PauseFade/Night");
        }
    }

    private void Install(string program, string script)
    {
        string file = Path.Combine(_system, program);
        File.WriteAllText(file, $"#!/bin/sh\necho \"$@\" >> {_system}/calls\n{script}\n");
        File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    private void Set(string name, string value)
    {
        _environment[name] = Environment.GetEnvironmentVariable(name);
        Environment.SetEnvironmentVariable(name, value);
    }
}
