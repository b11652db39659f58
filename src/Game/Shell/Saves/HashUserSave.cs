using Quarn.Storage.UserModel;

namespace MetaGame;

/// <summary>A saved set. The stored list is only filled right before a save.</summary>
public abstract class HashUserSave<TSave, TValue> : QuarnUserModel<TSave> where TSave : class, IListSave<TValue>, new()
{
    private HashSet<TValue> _values = [];

    public bool HasValue(TValue value) => _values.Contains(value);

    public void AddValue(TValue value) => _values.Add(value);

    public void AddValueAndSave(TValue value)
    {
        if (_values.Add(value))
            Save();
    }

    public override void ResetData()
    {
        base.ResetData();
        _values.Clear();
    }

    protected override void BeforeSave()
    {
        base.BeforeSave();
        userData.Values.Clear();
        userData.Values.AddRange(_values);
    }

    protected override void AfterLoad()
    {
        base.AfterLoad();
        _values = [.. userData.Values];
    }
}
