using System.Security.Cryptography;

namespace Quarn.Download;

public static class Md5Helper
{
    /// <summary>As the manifest has it.</summary>
    public static string GetFileHash(string path)
    {
        using var file = File.OpenRead(path);
        return Convert.ToBase64String(MD5.HashData(file));
    }
}
