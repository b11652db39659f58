namespace Quarn.Storage;

/// <summary>The kinds of storage. Those named after a phone's folders are folders within the user's here.</summary>
public enum StorageType
{
    None,
    EnginePrefs,
    EnginePersistentData,
    AndroidFiles,
    AndroidAppDataFolder,
}
