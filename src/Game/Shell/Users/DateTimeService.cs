namespace Metagame;

/// <summary>The time for rewards and play days. Developers can shift it, from any scene, so each question reads the record anew.</summary>
public class DateTimeService(UserDateTimeObject userDateTimeObject)
{
    public DateTime GetTime()
    {
        userDateTimeObject.Load();
        return DateTime.Now + userDateTimeObject.model.offset;
    }

    /// <summary>0 is the first. Each begins at the time of day when the game was first played.</summary>
    public int GetCurrentPlayDay() => (int)(GetTime() - userDateTimeObject.model.startTime).TotalDays;

    public bool IsSynchronized() => true;

    public Task Sync() => Task.Delay(1);
}
