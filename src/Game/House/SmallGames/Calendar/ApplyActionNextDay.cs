using CoreUtils.Core;

namespace Zuraverov.Subgames.Calendar;

public sealed class ApplyActionNextDay : ApplyAction
{
    [FromScene] public CalendarController calendarController;
    [FromScene] public CalendarListController calendarListController;

    public override void Apply() => calendarController.OnClick(calendarListController);
}
