namespace QuarnUser;

/// <summary>Saves its own [Saved] fields.</summary>
public class LocalUserObject : LocalRecord
{
    protected override object Data => this;
}
