using Velko.Save;

namespace QuarnUser;

/// <summary>Keeps its own [Saved] fields in a file named after its scene object, which therefore never changes its name.</summary>
public class LocalUserObject : Component, IClearable
{
    private string _initial = "";

    public virtual bool loadOnAwake => true;

    public virtual bool saveOnDestroy => true;

    public virtual bool saveOnPause => false;

    public string FileName => Object.Name;

    public void Load()
    {
        SaveModelHelper.Load(FileName, this);
        DidLoad();
    }

    public void Save()
    {
        WillSave();
        SaveModelHelper.Save(FileName, this);
    }

    public void Clear()
    {
        Json.Read(_initial, this);
        DidLoad();
    }

    protected override void OnCreated()
    {
        _initial = Json.Write(this);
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

    /// <summary>Copies the state of the game into the fields.</summary>
    protected virtual void WillSave() { }
}
