namespace Quarn.Storage;

/// <summary>A folder within the user's, so that its names can't clash with those of scene objects.</summary>
public class SubFolderSource(string name) : IFolderSource
{
    public string GetPath() => Path.Combine(Folders.Saves, name);
}
