using Velko.Save;

namespace QuarnUser;

/// <summary>A record in a file named after its scene object, which therefore never changes its name.</summary>
public abstract class LocalRecord : Component, ILocalUserModel
{
    private string _initial = "";

    public virtual bool loadOnAwake => true;

    public virtual bool saveOnDestroy => true;

    public virtual bool saveOnPause => false;

    public string FileName => Object.Name;

    /// <summary>What is saved.</summary>
    protected abstract object Data { get; }

    public virtual void Load()
    {
        RememberInitial();
        SaveModelHelper.Load(FileName, Data);
        DidLoad();
    }

    public virtual void Save()
    {
        WillSave();
        SaveModelHelper.Save(FileName, Data);
    }

    /// <summary>As new. When the file is cleared the record must forget too, or its next save would bring everything back.</summary>
    public virtual void Clear()
    {
        // Its object was never active: it has nothing to forget, and begins with the cleared file.
        if (_initial.Length == 0)
            return;
        Json.Read(_initial, Data);
        DidLoad();
    }

    protected override void OnCreated()
    {
        RememberInitial();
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

    /// <summary>Before anything is loaded: services of the program load their records even before these are created.</summary>
    private void RememberInitial()
    {
        if (_initial.Length == 0)
            _initial = Json.Write(Data);
    }
}
