namespace Velko.Save;

/// <summary>A record that belongs to no scene.</summary>
public abstract class SaveModel<T> : SaveModelBase where T : class, new()
{
    [FromScene] private string _fileName = "save_file";
    [FromScene] private T _file = new();

    public T file => _file;

    public string GetPath() => SaveModelHelper.GetPath(_fileName);

    public override void Save() => SaveModelHelper.Save(_fileName, _file);

    public override void Load()
    {
        if (!SaveModelHelper.Load(_fileName, _file))
            ClearData();
    }

    public override void ClearData()
    {
        ClearModel();
        Save();
    }

    public override void ClearModel() => _file = new T();
}
