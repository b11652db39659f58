namespace Quarn.Storage.UserFiles;

/// <summary>Saves on their way to support and back, with the key of the device that wrote them.</summary>
public class DumpModel
{
    public string key = "";
    public DumpFile[] files = [];

    // Always empty; they keep their place in the format.
    public DumpFile[] prefs = [];
    public DumpFile[] binaryFiles = [];

    public DumpFile? this[string fileKey] => files.FirstOrDefault(file => file.key == fileKey);

    public static DumpModel FromEncryptedString(string encryptedJson)
    {
        var dump = new DumpModel();
        Json.Read(CryptHelper.Decrypt(encryptedJson, CryptHelper.DumpKey), dump);
        return dump;
    }

    public string ToEncryptedString() => CryptHelper.Encrypt(Json.Write(this), CryptHelper.DumpKey);
}
