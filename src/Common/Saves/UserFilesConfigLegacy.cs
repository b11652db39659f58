using System.Text;
using Quarn.Storage;
using Quarn.Storage.UserFiles;
using Velko.Save;

namespace QuarnUser.UserSaves;

/// <summary>The files of all records that are scene objects: what a reset of progress clears, and what a support dump holds.</summary>
public class UserFilesConfigLegacy : Asset
{
    [FromScene] private UserFilesConfig _userFiles;
    [FromScene] private string[] _files = [];

    // Those among _files that hold settings, and those that hold rewards.
    [FromScene] private string[] _settingsFiles = [];
    [FromScene] private string[] _rewardFiles = [];

    /// <summary>Settings stay.</summary>
    public void ClearProgress()
    {
        Clear(_files.Except(_settingsFiles));
        _userFiles.ClearProgress();
    }

    /// <summary>Settings and rewards stay.</summary>
    public void LeaveRewards()
    {
        Clear(_files.Except(_settingsFiles).Except(_rewardFiles));
        _userFiles.LeaveRewards();
    }

    /// <summary>Of the framework's records the settings stay.</summary>
    public void ClearAll()
    {
        Clear(_files);
        _userFiles.ClearProgress();
    }

    public void Export(string dumpFile) => Folders.Write(dumpFile, CreateDump());

    /// <returns>The name of the dump in the user's folder.</returns>
    public string ExportDefault()
    {
        string name = UserFilesConfig.CreateDumpFileName();
        Export(SaveModelHelper.GetPath(name));
        return name;
    }

    public DumpFileAttachment CreateDumpAttachment() => new(UserFilesConfig.CreateDumpFileName(), Encoding.UTF8.GetBytes(CreateDump()));

    /// <summary>Takes over a dump, also of another device. Records read it when they load next.</summary>
    public void Import(string dumpFile)
    {
        if (!File.Exists(dumpFile))
            return;
        var dump = new DumpModel();
        Json.Read(CryptHelper.Decrypt(File.ReadAllText(dumpFile), CryptHelper.DumpKey), dump);
        foreach (var (name, text) in dump.files.ForThisDevice(dump.key, _files))
            SaveModelHelper.SaveEncryptedText(name, text);
    }

    /// <returns>Whether everything is in the target now.</returns>
    public bool Migrate(StorageType sourceStorageType, StorageType targetStorageType) =>
        QuarnStorage.MigrateList(sourceStorageType, targetStorageType, _files.Concat(_rewardFiles).Concat(_settingsFiles));

    private string CreateDump()
    {
        var dump = new DumpModel
        {
            key = CryptHelper.key,
            files = [.. _files.Select(name => new DumpFile { key = name, value = SaveModelHelper.LoadEncryptedText(name) })],
        };
        return CryptHelper.Encrypt(Json.Write(dump), CryptHelper.DumpKey);
    }

    private static void Clear(IEnumerable<string> names)
    {
        var cleared = names.ToHashSet();
        foreach (string name in cleared)
            SaveModelHelper.ClearFile(name);
        foreach (var record in Scenes.FindAll<LocalRecord>(inactive: true))
            if (cleared.Contains(record.FileName))
                record.Clear();
    }
}
