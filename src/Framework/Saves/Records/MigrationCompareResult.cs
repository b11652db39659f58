namespace Quarn.Storage.UserModel;

public enum MigrationCompareResult
{
    None,
    NoChanges,
    SourceNewer,
    TargetNewer,
}
