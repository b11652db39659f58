namespace Quarn.Storage;

public interface IStorageFactory
{
    IStorage Create();
}
