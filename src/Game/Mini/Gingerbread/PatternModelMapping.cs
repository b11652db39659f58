namespace MiniGames.Games.Gingerbread;

/// <summary>How a shader names one layer of patterns.</summary>
public sealed class PatternModelMapping : Asset
{
    [FromScene] public string texture = "_PlanarTex0", textureScale = "_PlanarTex0_ST";
}
