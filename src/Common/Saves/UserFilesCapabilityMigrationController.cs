using Quarn.Storage;

namespace QuarnUser.UserSaves;

/// <summary>Moves the game's own saves to another kind of storage, and lets the framework go on there.</summary>
public class UserFilesCapabilityMigrationController : Component
{
    [FromScene] private UserFilesConfigLegacy _userFilesConfig;
    [FromScene] private StorageType[] _sourceStorageTypes = [];
    [FromScene] private StorageType _targetStorageType;

    public void Migrate() => QuarnStorage.MoveTo(_targetStorageType, _sourceStorageTypes, Migrate);

    public bool Migrate(StorageType source, StorageType target) => _userFilesConfig.Migrate(source, target);
}
