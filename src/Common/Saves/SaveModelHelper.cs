using Quarn.Storage;

namespace Velko.Save;

/// <summary>The files of the game's own records, straight in the user's folder.</summary>
public static class SaveModelHelper
{
    private static readonly FileStorage s_files = new(new PersistentDataFolderSource());

    public static string GetFolder() => Folders.Saves;

    public static string GetPath(string fileName) => $"{GetFolder()}/{fileName}";

    public static void Save<T>(string fileName, T file) where T : class => s_files.SaveRecord(fileName, file);

    /// <returns>Whether there was a file, readable or not.</returns>
    public static bool Load<T>(string fileName, T file) where T : class => s_files.LoadRecord(fileName, file);

    /// <summary>Leaves an empty file: a cleared record.</summary>
    public static void ClearFile(string fileName) => SaveEncryptedText(fileName, "");

    public static string LoadEncryptedText(string fileName) => s_files.Read(fileName);

    public static string LoadDecryptedText(string fileName) => CryptHelper.Decrypt(LoadEncryptedText(fileName));

    public static void SaveEncryptedText(string fileName, string text) => s_files.Write(fileName, text);
}
