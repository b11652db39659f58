using QuarnUser;

namespace Metagame;

public class UserDateTimeObject : LocalUserModel<UserDateTime>
{
    public void AddOffset(TimeSpan span)
    {
        model.offset += span;
        Save();
    }

    public void ResetOffset()
    {
        model.offset = TimeSpan.Zero;
        Save();
    }

    protected override void DidLoad()
    {
        if (!model.isPossible)
            model = new UserDateTime();
    }
}
