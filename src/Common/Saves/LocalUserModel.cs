namespace QuarnUser;

/// <summary>Saves a data object. The scene says when; errors go to the log.</summary>
public class LocalUserModel<T> : LocalRecord where T : UserModel, new()
{
    [FromScene] public UserModelAttributes attributes;
    [FromScene] public T model = new();

    public override bool loadOnAwake => attributes.HasFlag(UserModelAttributes.LoadOnAwake);

    public override bool saveOnDestroy => attributes.HasFlag(UserModelAttributes.SaveOnDestroy);

    public override bool saveOnPause => attributes.HasFlag(UserModelAttributes.SaveOnPause);

    protected override object Data => model;

    public override void Load() => Try(base.Load, "Load");

    public override void Save() => Try(base.Save, "Save");

    public override void Clear()
    {
        model = new T();
        base.Clear();
    }

    /// <summary>Whoever loads and saves goes on in any case.</summary>
    protected void Try(Action action, string what)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error($"{what} LocalUserModel error: {FileName}");
            Log.Error(error);
        }
    }
}
