using System.Security.Cryptography;
using System.Text;

namespace Quarn.Core.Security;

/// <summary>Makes short texts unreadable for the curious. It is no protection against anybody who tries.</summary>
/// <param name="key">Eight letters or digits.</param>
public sealed class Crypto(string key)
{
    private readonly byte[] _bytesKey = Encoding.ASCII.GetBytes(key);

    public string Encrypt(string text) => Encrypt(text, _bytesKey, _bytesKey);

    /// <summary>Empty when the text can't be read with this key.</summary>
    public string Decrypt(string text)
    {
        try
        {
            return Decrypt(text, _bytesKey, _bytesKey);
        }
        catch (Exception error) when (error is FormatException or CryptographicException or ArgumentException)
        {
            Log.Error(error);
            return "";
        }
    }

    public static string Encrypt(string? text, byte[] key, byte[] iv)
    {
        if (string.IsNullOrEmpty(text))
            return "";
        using var des = Cipher(key);
        return Convert.ToBase64String(des.EncryptCbc(Encoding.UTF8.GetBytes(text), iv));
    }

    public static string Decrypt(string? text, byte[] key, byte[] iv)
    {
        if (string.IsNullOrEmpty(text))
            return "";
        using var des = Cipher(key);
        return Encoding.UTF8.GetString(des.DecryptCbc(Convert.FromBase64String(text), iv)).TrimStart('\uFEFF');
    }

    private static DES Cipher(byte[] key)
    {
        var des = DES.Create();
        des.Key = key;
        return des;
    }
}
