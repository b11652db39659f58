using System.Security.Cryptography;
using System.Text.Json;

namespace Quarn.Storage;

/// <summary>Records as encrypted texts in a storage.</summary>
public static class RecordExtension
{
    public static void SaveRecord(this IStorage storage, string name, object record)
    {
        string text = CryptHelper.Encrypt(Json.Write(record));
        Device.KeepId();
        storage.Write(name, text);
    }

    /// <summary>
    /// Overwrites the record with the newest text that can be read. Unreadable ones are set aside first, or the next save would destroy them.
    /// </summary>
    /// <returns>Whether anything was stored.</returns>
    public static bool LoadRecord(this IStorage storage, string name, object record)
    {
        bool isStored = false;
        byte[] key = CryptHelper.defaultBytesKey;
        foreach (string text in storage.ReadAll(name))
        {
            if (TryRead(text, key, name, record))
            {
                if (isStored)
                    Log.Warning($"{name}: the last save is damaged, the one before it is used");
                return true;
            }
            isStored = true;
            storage.SetAside(name);
        }
        return isStored;
    }

    private static bool TryRead(string text, byte[] key, string name, object record)
    {
        try
        {
            Json.Read(CryptHelper.Decrypt(text, key), record);
            return true;
        }
        catch (Exception error) when (error is FormatException or CryptographicException or JsonException)
        {
            Log.Error($"A save can't be read: {error.Message}", name);
            return false;
        }
    }
}
