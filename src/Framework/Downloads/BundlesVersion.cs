using System.Globalization;

namespace Quarn.Download;

/// <summary>How often each package has been made: a line `name:number` for each.</summary>
public sealed class BundlesVersion
{
    private readonly Dictionary<string, int> _versions = [];

    public int GetVersion(string name) => _versions.GetValueOrDefault(name);

    public void SetVersion(string name, int version) => _versions[name] = version;

    public void Increment(string name) => _versions[name] = GetVersion(name) + 1;

    public static BundlesVersion Parse(string text)
    {
        var result = new BundlesVersion();
        foreach (string line in text.Split('\n'))
            if (line.Split(':') is [var name, var number] && int.TryParse(number.Trim(), NumberStyles.Integer, CultureInfo.InvariantCulture, out int version))
                result.SetVersion(name.Trim(), version);
        return result;
    }

    public static BundlesVersion FromFile(string path) => File.Exists(path) ? Parse(File.ReadAllText(path)) : new BundlesVersion();

    public void Save(string path) => File.WriteAllText(path, ToString());

    public override string ToString() => string.Concat(_versions.Select(entry => $"{entry.Key}:{entry.Value}{Environment.NewLine}"));
}
