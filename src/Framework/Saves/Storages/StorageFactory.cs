namespace Quarn.Storage;

public class StorageFactory<T> : IStorageFactory where T : IStorage, new()
{
    public IStorage Create() => new T();
}
