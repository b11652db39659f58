namespace Quarn.Storage;

/// <summary>The user's folder itself, where the records of scene objects stand.</summary>
public class PersistentDataFolderSource : IFolderSource
{
    public string GetPath() => Folders.Saves;
}
