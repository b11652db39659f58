namespace Quarn.Storage;

public interface IFolderSource
{
    string GetPath();
}
