using Velko.Save;

namespace QuarnUser;

/// <summary>Keeps a data object in a file named after its scene object, which therefore never changes its name.</summary>
public class LocalUserModel<T> : Component, ILocalUserModel, IClearable where T : UserModel, new()
{
    [FromScene] public UserModelAttributes attributes;
    [FromScene] public T model = new();
    private string? _initial;

    public bool loadOnAwake => attributes.HasFlag(UserModelAttributes.LoadOnAwake);

    public bool saveOnDestroy => attributes.HasFlag(UserModelAttributes.SaveOnDestroy);

    public bool saveOnPause => attributes.HasFlag(UserModelAttributes.SaveOnPause);

    public string FileName => Object.Name;

    public virtual void Load()
    {
        // Installers load records before their objects are created.
        _initial ??= Json.Write(model);
        try
        {
            SaveModelHelper.Load(FileName, model);
            DidLoad();
        }
        catch (Exception error)
        {
            Log.Error($"Load LocalUserModel error: {FileName}");
            Log.Error(error);
        }
    }

    public virtual void Save()
    {
        try
        {
            WillSave();
            SaveModelHelper.Save(FileName, model);
        }
        catch (Exception error)
        {
            Log.Error($"Save LocalUserModel error: {FileName}");
            Log.Error(error);
        }
    }

    public void Clear()
    {
        model = new T();
        Json.Read(_initial ?? "", model);
        DidLoad();
    }

    protected override void OnCreated()
    {
        _initial ??= Json.Write(model);
        OnInit();
        if (loadOnAwake)
            Load();
    }

    protected override void OnPaused(bool paused)
    {
        if (paused && saveOnPause)
            Save();
    }

    protected override void OnDestroyed()
    {
        if (saveOnDestroy)
            Save();
    }

    /// <summary>Before the first load.</summary>
    protected virtual void OnInit() { }

    /// <summary>Applies the data.</summary>
    protected virtual void DidLoad() { }

    /// <summary>Copies the state of the game into the data.</summary>
    protected virtual void WillSave() { }
}
