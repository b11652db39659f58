namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>One kind of car.</summary>
public sealed class RailwayTrainModel : Asset
{
    /// <summary>On the boards, and on the train.</summary>
    [FromScene] public Sprite sprite, trainSprite;
}
