namespace Quarn.Storage.UserFiles;

/// <summary>One save in a support dump: its name, and its text as it was stored.</summary>
public class DumpFile
{
    public string key = "";
    public string value = "";

    public T Decode<T>(string decryptKey) where T : class, new()
    {
        var record = new T();
        Json.Read(CryptHelper.Decrypt(value, CryptHelper.Bytes(decryptKey)), record);
        return record;
    }
}
