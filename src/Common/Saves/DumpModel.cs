using Quarn.Storage.UserFiles;

namespace QuarnUser.UserSaves;

/// <summary>The game's own saves on their way to support and back, with the key of the device that wrote them.</summary>
public class DumpModel
{
    public string key = "";
    public DumpFile[] files = [];
}
