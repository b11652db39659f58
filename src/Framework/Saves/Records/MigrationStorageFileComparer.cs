namespace Quarn.Storage.UserModel;

/// <summary>Which of two stored texts of a record holds more, for moves between storages that both have it.</summary>
public static class MigrationStorageFileComparer<TUserModel> where TUserModel : class, IComparable<TUserModel>, new()
{
    public static TUserModel Decode(string encryptedString)
    {
        var record = new TUserModel();
        Json.Read(CryptHelper.Decrypt(encryptedString), record);
        return record;
    }

    public static MigrationCompareResult Compare(string? source, string? target)
    {
        if (string.IsNullOrEmpty(source))
            return string.IsNullOrEmpty(target) ? MigrationCompareResult.NoChanges : MigrationCompareResult.TargetNewer;
        if (string.IsNullOrEmpty(target))
            return MigrationCompareResult.SourceNewer;
        return Decode(target).CompareTo(Decode(source)) switch
        {
            0 => MigrationCompareResult.NoChanges,
            > 0 => MigrationCompareResult.TargetNewer,
            _ => MigrationCompareResult.SourceNewer,
        };
    }
}
