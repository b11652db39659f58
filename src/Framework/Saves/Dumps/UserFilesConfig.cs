using System.Globalization;
using System.Text;
using Quarn.Storage.UserModel;

namespace Quarn.Storage.UserFiles;

/// <summary>All records of the framework: what a reset of progress clears, and what a support dump holds.</summary>
public class UserFilesConfig : Asset
{
    [FromScene] private QuarnUserModelBase[] _configs = [];

    // Texts whose record isn't among _configs.
    [FromScene] private UserModelFile[] _allFiles = [];

    private IEnumerable<(string Name, QuarnUserModelType Type)> Files =>
        _allFiles.Select(file => (file.Name, file.Type)).Concat(_configs.Select(config => (config.fileName, config.type))).DistinctBy(file => file.Item1);

    public static string CreateDumpFileName() => DateTime.Now.ToString("yyyy.MM.dd.HH-mm-ss", CultureInfo.InvariantCulture) + ".dump";

    /// <summary>Settings stay.</summary>
    public void ClearProgress()
    {
        ClearFiles(QuarnUserModelType.Default);
        ClearFiles(QuarnUserModelType.Reward);
    }

    /// <summary>Settings and rewards stay.</summary>
    public void LeaveRewards() => ClearFiles(QuarnUserModelType.Default);

    public void ClearFiles(QuarnUserModelType type) => Clear(candidate => candidate == type);

    public void ClearAll() => Clear(_ => true);

    public void LoadFiles()
    {
        foreach (var config in _configs)
            config.Load();
    }

    public DumpFile[] CreateDumpFiles(IEnumerable<string> files) =>
        [.. files.Select(name => new DumpFile { key = name, value = QuarnStorageIOHelper.LoadEncryptedText(name) })];

    public DumpModel CreateDump() => new() { key = CryptHelper.key, files = CreateDumpFiles(Files.Select(file => file.Name)) };

    public string GetDataAsEncryptedJson() => CreateDump().ToEncryptedString();

    public DumpFileAttachment CreateDumpAttachment()
    {
        string dump = GetDataAsEncryptedJson();
        return new DumpFileAttachment(CreateDumpFileName(), Encoding.UTF8.GetBytes(dump));
    }

    /// <summary>Takes over a dump, also of another device. LoadFiles brings it into the running game.</summary>
    public void SetDataByEncryptedJson(string encryptedJson)
    {
        var dump = DumpModel.FromEncryptedString(encryptedJson);
        foreach (var (name, text) in dump.files.ForThisDevice(dump.key, Files.Select(file => file.Name)))
            QuarnStorage.defaultStorage.Write(name, text);
    }

    /// <returns>Whether everything is in the target now.</returns>
    public bool Migrate(StorageType sourceStorageType, StorageType targetStorageType) =>
        QuarnStorage.MigrateList(sourceStorageType, targetStorageType, Files.Select(file => file.Name));

    private void Clear(Func<QuarnUserModelType, bool> isMeant)
    {
        foreach (var config in _configs)
            if (isMeant(config.type))
                config.ResetData();
        foreach (var (name, type) in Files)
            if (isMeant(type))
                QuarnStorageIOHelper.ClearFile(name);
    }
}
