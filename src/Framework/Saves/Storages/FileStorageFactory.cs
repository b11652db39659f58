namespace Quarn.Storage;

public class FileStorageFactory(IFolderSource folderSource) : IStorageFactory
{
    public IStorage Create() => new FileStorage(folderSource);
}
