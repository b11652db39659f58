using QuarnUser;

namespace Zuraverov.Subgames.Calendar;

public sealed class CalendarModel : UserModel
{
    public DayOfWeek currentDay;
}

/// <summary>Remembers which day lies on top.</summary>
public sealed class CalendarUserObject : LocalUserModel<CalendarModel>
{
    [FromScene] public CalendarController calendarController;

    protected override void DidLoad()
    {
        base.DidLoad();
        if (Enum.IsDefined(model.currentDay))
            calendarController.SetDay(model.currentDay);
    }

    protected override void WillSave()
    {
        base.WillSave();
        model.currentDay = calendarController.currentDay;
    }
}
