namespace Quarn.Storage;

/// <summary>From its creation on the framework's records live among the preferences.</summary>
public class PrefsStorageConfigurator : Component
{
    protected override void OnCreated() => QuarnStorage.OverrideStorage(new StorageFactory<PrefsStorage>());
}
