namespace Configs;

/// <summary>Where the program is at home.</summary>
public sealed class GameConfig : Asset
{
    [FromScene] public string homeScene = "";
}
