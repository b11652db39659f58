namespace Quarn.Storage;

/// <summary>Records in the storage that the framework uses at the moment.</summary>
public static class QuarnStorageIOHelper
{
    public static void Save<T>(string fileName, T file) where T : class => QuarnStorage.defaultStorage.SaveRecord(fileName, file);

    /// <returns>Whether anything was stored, readable or not.</returns>
    public static bool Load<T>(string fileName, T file) where T : class => QuarnStorage.defaultStorage.LoadRecord(fileName, file);

    public static T Clone<T>(T file) where T : class, new()
    {
        var copy = new T();
        Json.Read(Json.Write(file), copy);
        return copy;
    }

    public static string LoadEncryptedText(string fileName) => QuarnStorage.defaultStorage.Read(fileName);

    public static string LoadDecryptedText(string fileName) => CryptHelper.Decrypt(LoadEncryptedText(fileName));

    public static void ClearFile(string fileName) => Remove(fileName);

    public static void Reset(string fileName) => Remove(fileName);

    public static void Remove(string fileName) => QuarnStorage.defaultStorage.Delete(fileName);
}
