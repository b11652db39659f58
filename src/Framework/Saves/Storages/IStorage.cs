namespace Quarn.Storage;

/// <summary>Keeps texts by key, the name of a record's file.</summary>
public interface IStorage
{
    bool Exists(string file);

    void Delete(string file);

    void Write(string file, string value);

    /// <summary>Empty when there is none.</summary>
    string Read(string file);

    /// <summary>All that is left of a text, the newest first. Storages that can lose a text while writing keep the one before it.</summary>
    IEnumerable<string> ReadAll(string file) => Exists(file) ? [Read(file)] : [];

    /// <summary>Keeps the newest text, which nobody could read, where no save goes over it.</summary>
    void SetAside(string file) { }
}
