using Quarn.Storage.UserFiles;

namespace Quarn.Storage;

/// <summary>Moves the framework's records to another kind of storage and goes on there. Must run before the first of them loads.</summary>
public class UserFilesMigrationController : Component
{
    [FromScene] private UserFilesConfig _userFilesConfig;
    [FromScene] private StorageType[] _sourceStorageTypes = [];
    [FromScene] private StorageType _targetStorageType;

    public void Migrate() => QuarnStorage.MoveTo(_targetStorageType, _sourceStorageTypes, Migrate);

    public bool Migrate(StorageType source, StorageType target) => _userFilesConfig.Migrate(source, target);
}
