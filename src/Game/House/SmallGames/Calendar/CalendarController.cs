using Quarn.Core.Asyncs;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace Zuraverov.Subgames.Calendar;

/// <summary>Seven leaves, one for each day of the week. Today's lies on top, tomorrow's below it.</summary>
public sealed class CalendarController : Component
{
    private const int DaysCount = 7;

    private AsyncChain? _tear;

    [FromScene] public CalendarListController[] lists = [];
    [FromScene] private AudioModel? _clickSound;

    /// <summary>Between one leaf and the next below it.</summary>
    [FromScene] private float _positionsDelta = 0.001f;
    [Inject] private ISoundController _soundController;

    public DayOfWeek currentDay { get; private set; }

    public bool animStarted => _tear is { isComplete: false };

    public CalendarListController CurrentList => Array.Find(lists, list => list.dayId == currentDay)!;

    public static DayOfWeek Next(DayOfWeek day) => (DayOfWeek)(((int)day + 1) % DaysCount);

    public void SetDay(DayOfWeek day)
    {
        currentDay = day;
        InitDaysPositions();
    }

    /// <summary>Outside the game a finger finds the calendar, not its leaves.</summary>
    public void AllowTear(bool value) => Array.ForEach(lists, list => list.motionEntryPointClick.allowMotion = value);

    public void OnClick(CalendarListController list)
    {
        if (animStarted || list.dayId != currentDay)
            return;
        _soundController.Play(_clickSound);
        _tear = Planner.Chain(Object).AddPromise(TearAsync, list);
    }

    /// <summary>The child leaves while a leaf still flutters: its day is over all the same.</summary>
    public void ForceFinishAnim()
    {
        if (!animStarted)
            return;
        _tear!.Terminate();
        Finish(CurrentList);
    }

    protected override void OnStarted() => AllowTear(false);

    private void InitDaysPositions()
    {
        foreach (var list in lists)
        {
            int below = list.dayId == currentDay ? 0 : list.dayId == Next(currentDay) ? 1 : 2;
            list.Object.LocalPosition = list.Object.LocalPosition with { Z = below * _positionsDelta };
        }
    }

    private async Promise TearAsync(CalendarListController list)
    {
        await list.StartAnim();
        Finish(list);
    }

    private void Finish(CalendarListController list)
    {
        list.Renew();
        SetDay(Next(list.dayId));
    }
}
