using System.Text;
using Quarn.Core;
using Quarn.Core.Security;

namespace Quarn.Storage;

/// <summary>
/// The text form of everything saved: UTF-8, DES in CBC mode, Base64 on one line. It keeps children from editing their stickers, no more;
/// other programs read and write the same form, so it stays as it is.
/// </summary>
public static class CryptHelper
{
    private const int KeyLength = 8, DevicePartLength = 4;

    static CryptHelper() => Device.OpensSaves = OpensSaves;

    /// <exception cref="InvalidOperationException">There is no key at the moment. Saves are not to blame then, and stay as they are.</exception>
    public static byte[] defaultBytesKey
    {
        get
        {
            if (!Device.IsIdKnown || !ProgramSettings.IsWhole)
                throw new InvalidOperationException("Nothing is read or saved: a file that saves are locked with can't be read now");
            return Bytes(key) is { Length: KeyLength } bytes ? bytes
                : throw new InvalidOperationException($"Nothing is read or saved: saveKey in settings.yaml must have {KeyLength - DevicePartLength} characters");
        }
    }

    /// <summary>The device's own key: files copied to another device don't decrypt there.</summary>
    public static string key => KeyOf(Device.Id);

    /// <summary>The key of support dumps, the same on every device.</summary>
    public static string stdKey => ProgramSettings.Get("dumpKey");

    public static byte[] DumpKey => Bytes(stdKey);

    public static string GetUniqueDeviceID() => PartOf(Device.Id);

    private static string KeyOf(string device) => ProgramSettings.Get("saveKey") + PartOf(device);

    private static string PartOf(string id)
    {
        string filler = ProgramSettings.Get("saveKeyFiller");
        while (id.Length < DevicePartLength && filler.Length > 0)
            id += filler;
        return id[..DevicePartLength];
    }

    public static string Encrypt(string? text) => string.IsNullOrEmpty(text) ? "" : Encrypt(text, defaultBytesKey);

    public static string Encrypt(string? text, byte[] rgbKey) => Encrypt(text, rgbKey, rgbKey);

    public static string Encrypt(string? text, byte[] rgbKey, byte[] rgbIV) => Crypto.Encrypt(text, rgbKey, rgbIV);

    /// <summary>Empty, with the error in the log, for a text that this device's key doesn't open.</summary>
    public static string Decrypt(string? cryptedString)
    {
        try
        {
            return string.IsNullOrEmpty(cryptedString) ? "" : Decrypt(cryptedString, defaultBytesKey);
        }
        catch (Exception error)
        {
            Log.Error(error);
            return "";
        }
    }

    public static string Decrypt(string? cryptedString, byte[] rgbKey) => Decrypt(cryptedString, rgbKey, rgbKey);

    public static string Decrypt(string? cryptedString, byte[] rgbKey, byte[] rgbIV) => Crypto.Decrypt(cryptedString, rgbKey, rgbIV);

    internal static byte[] Bytes(string key) => Encoding.ASCII.GetBytes(key);

    /// <summary>Whether any save is locked with this identifier of the device.</summary>
    private static bool OpensSaves(string device)
    {
        byte[] key = Bytes(KeyOf(device));
        return Directory.EnumerateFiles(Folders.Saves, "*", SearchOption.AllDirectories).Where(file => !Path.HasExtension(file)).Any(file =>
        {
            try
            {
                return Decrypt(Folders.Read(file), key).StartsWith('{');
            }
            catch (Exception)
            {
                return false;
            }
        });
    }
}
