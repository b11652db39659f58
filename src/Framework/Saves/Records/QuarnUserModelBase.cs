namespace Quarn.Storage.UserModel;

/// <summary>A save record that lives for the whole process. Its name is its key, so it never changes.</summary>
public abstract class QuarnUserModelBase : Asset
{
    [FromScene] public QuarnUserModelType type = QuarnUserModelType.Default;

    public abstract string fileName { get; }

    /// <summary>Fresh data in memory; what is stored stays.</summary>
    public abstract void ResetData();

    /// <summary>Fresh data in memory, and nothing stored.</summary>
    public abstract void Reset();

    public abstract void Load();

    public abstract void Save();
}
