namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>A car to be carried about.</summary>
public sealed class RailwayTrain : Component
{
    [FromScene] public RailwayTrainModel model;
}
