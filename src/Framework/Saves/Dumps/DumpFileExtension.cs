namespace Quarn.Storage.UserFiles;

public static class DumpFileExtension
{
    /// <summary>
    /// The saves of a dump as this device would have stored them. All are opened before the first is handed out, so that a damaged one can't
    /// leave half an import behind; and only known names count, since a name becomes a path.
    /// </summary>
    public static List<(string Name, string Text)> ForThisDevice(this DumpFile[] files, string decryptKey, IEnumerable<string> knownNames)
    {
        var known = knownNames.ToHashSet();
        var texts = new List<(string, string)>();
        foreach (var file in files)
            if (known.Contains(file.key))
                texts.Add((file.key, CryptHelper.Encrypt(CryptHelper.Decrypt(file.value, CryptHelper.Bytes(decryptKey)))));
            else
                Log.Warning($"The dump holds \"{file.key}\", which is no save of this game: left out");
        return texts;
    }
}
