namespace Quarn.Storage;

/// <summary>Keeps nothing.</summary>
public class DummyStorage : IStorage
{
    public bool Exists(string file) => false;

    public void Delete(string file) { }

    public void Write(string file, string value) { }

    public string Read(string file) => "";
}
