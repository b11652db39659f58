namespace Quarn.Storage;

/// <summary>Keeps texts among the preferences.</summary>
public class PrefsStorage : IStorage
{
    public bool Exists(string file) => Prefs.Has(file);

    public void Delete(string file)
    {
        Prefs.Delete(file);
        Prefs.Flush();
    }

    public void Write(string file, string value)
    {
        Prefs.Set(file, value);
        Prefs.Flush();
    }

    public string Read(string file) => Prefs.Get(file);
}
