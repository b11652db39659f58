namespace Quarn.Download;

/// <summary>One package file.</summary>
public sealed class DownloadFileInfo
{
    [Saved] private string _name = "";
    [Saved] private string _md5Hash = "";
    [Saved] private string _hash128 = "";
    [Saved] private int _version;
    [Saved] private long _size;

    public DownloadFileInfo() { }

    public DownloadFileInfo(string name, string file, int version) =>
        (_name, _md5Hash, _version, _size) = (name, Md5Helper.GetFileHash(file), version, new FileInfo(file).Length);

    public string name => _name;

    public string md5Hash => _md5Hash;

    public string hash128 => _hash128;

    public int version => _version;

    public long size => _size;

    public static bool AreEquals(DownloadFileInfo a, DownloadFileInfo b) => a._name == b._name && a._md5Hash == b._md5Hash && a._size == b._size;
}

/// <summary>What a package needs, and whether it came with the program.</summary>
public sealed class DownloadFileDependencies
{
    [Saved] private string _name = "";
    [Saved] private bool _isBuildIn;
    [Saved] private string[] _directDependencies = [];
    [Saved] private string[] _allDependencies = [];

    public DownloadFileDependencies() { }

    public DownloadFileDependencies(string name, bool isBuildIn, string[] needs) => (_name, _isBuildIn, _directDependencies, _allDependencies) = (name, isBuildIn, needs, needs);

    public string name => _name;

    public bool isBuildIn
    {
        get => _isBuildIn;
        set => _isBuildIn = value;
    }

    public IReadOnlyList<string> directDependencies => _directDependencies;

    public IReadOnlyList<string> allDependencies => _allDependencies;
}

/// <summary>The scenes in a package.</summary>
public sealed class DownloadFileScenes
{
    [Saved] private string _name = "";
    [Saved] private string[] _scenes = [];

    public DownloadFileScenes() { }

    public DownloadFileScenes(string name, string[] scenes) => (_name, _scenes) = (name, scenes);

    public string name => _name;

    public IReadOnlyList<string> scenes => _scenes;
}
