using Quarn.Core;
using QuarnUser;

namespace Metagame;

public class UserDateTime : UserModel
{
    [Saved] private DateTimeProxy _startTime;
    [Saved] private TimeSpanProxy _offset;

    /// <summary>When the game was first played.</summary>
    public DateTime startTime
    {
        get => _startTime.value;
        set => _startTime.value = value;
    }

    public TimeSpan offset
    {
        get => _offset.value;
        set => _offset.value = value;
    }

    public bool isStartTimeEmpty => _startTime.isEmpty;

    /// <summary>False for numbers that are no date.</summary>
    public bool isPossible
    {
        get
        {
            try
            {
                return startTime <= DateTime.MaxValue && DateTime.Now + offset > DateTime.MinValue;
            }
            catch (ArgumentException)
            {
                return false;
            }
        }
    }
}
