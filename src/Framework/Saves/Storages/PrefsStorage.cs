namespace Quarn.Storage;

/// <summary>Keeps texts among the preferences.</summary>
public class PrefsStorage : IStorage
{
    public bool Exists(string file) => Prefs.Has(file);

    public void Delete(string file)
    {
        Prefs.Delete(file);
        Flush();
    }

    public void Write(string file, string value)
    {
        Prefs.Set(file, value);
        Flush();
    }

    public string Read(string file) => Prefs.Get(file);

    private static void Flush()
    {
        // Whoever moves texts here deletes them elsewhere.
        if (!Prefs.Flush())
            throw new IOException("The preferences can't be written");
    }
}
