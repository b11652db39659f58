namespace MiniGames.Games.Gingerbread;

/// <summary>How a shader names the values of a glaze.</summary>
public sealed class GradientMapMaterialMapping : Asset
{
    [FromScene] public string white = "_White", gray = "_Gray", black = "_Black", midPoint = "_MidPoint";
    [FromScene] public bool useMidPoint = true;
}
