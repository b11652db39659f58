namespace Velko.Save;

public abstract class SaveModelBase : Asset
{
    public abstract void Save();

    public abstract void Load();

    /// <summary>Fresh data, saved at once.</summary>
    public abstract void ClearData();

    /// <summary>Fresh data in memory only.</summary>
    public abstract void ClearModel();
}
