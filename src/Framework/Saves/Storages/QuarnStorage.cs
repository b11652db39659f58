namespace Quarn.Storage;

/// <summary>Where the framework's records are kept.</summary>
public static class QuarnStorage
{
    private static IStorage? _defaultStorage;

    public static IStorage defaultStorage => _defaultStorage ??= CreateStorage(StorageType.AndroidFiles);

    /// <summary>Records already loaded keep their data; their next load or save goes to the new storage.</summary>
    public static void OverrideStorage(IStorageFactory storageFactory) => _defaultStorage = storageFactory.Create();

    public static IStorage CreateStorage(StorageType storageType) => CreateStorageFactory(storageType).Create();

    public static IStorageFactory CreateStorageFactory(StorageType storageType) => storageType switch
    {
        StorageType.None => new StorageFactory<DummyStorage>(),
        StorageType.EnginePrefs => new StorageFactory<PrefsStorage>(),
        StorageType.EnginePersistentData => new FileStorageFactory(new PersistentDataFolderSource()),
        StorageType.AndroidFiles => new FileStorageFactory(new SubFolderSource("files")),
        StorageType.AndroidAppDataFolder => new FileStorageFactory(new SubFolderSource("data")),
        _ => throw new ArgumentOutOfRangeException(nameof(storageType)),
    };

    public static bool AreStorageEqual(StorageType a, StorageType b) => a == b;

    /// <summary>Moves what the sources hold and goes on with the target. With the target None nothing happens.</summary>
    public static void MoveTo(StorageType target, StorageType[] sources, Func<StorageType, StorageType, bool> migrate)
    {
        if (target == StorageType.None)
            return;
        // Records left behind would seem lost if the game went on without them.
        if (sources.Where(source => source != StorageType.None).All(source => migrate(source, target)))
            OverrideStorage(CreateStorageFactory(target));
    }

    /// <returns>Whether everything is in the target now.</returns>
    public static bool MigrateList(StorageType sourceStorageType, StorageType targetStorageType, IEnumerable<string> files)
    {
        Log.Info($"Check migration {sourceStorageType}->{targetStorageType}");
        if (AreStorageEqual(sourceStorageType, targetStorageType))
            return true;
        Log.Info($"Prepare migration {sourceStorageType}->{targetStorageType}");
        return Migrate(sourceStorageType, targetStorageType, files);
    }

    /// <summary>Moves texts as they are. A name that the target already holds stays where it is, in both.</summary>
    /// <returns>False when an error stopped it: what hasn't moved is still in the source.</returns>
    public static bool Migrate(StorageType sourceStorageType, StorageType targetStorageType, IEnumerable<string> files)
    {
        var source = CreateStorage(sourceStorageType);
        var target = CreateStorage(targetStorageType);
        try
        {
            var pending = files.Distinct().Where(file => !target.Exists(file) && source.Exists(file)).ToList();
            if (pending.Count == 0)
                Log.Info("Skip migration");
            foreach (string file in pending)
            {
                Log.Info($"migrate file {file}");
                target.Write(file, source.Read(file));
                source.Delete(file);
            }
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error);
            return false;
        }
    }
}
