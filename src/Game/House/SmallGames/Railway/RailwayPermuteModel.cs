using Velko.Collections;

namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>All orders in which the cars may be wanted, one after the other.</summary>
public sealed class RailwayPermuteModel : Asset
{
    [FromScene] public RailwayTrainModel[] trains = [];

    public RailwayPermuteItem[] permuteModels { get; private set; } = [];

    public void PermuteAll()
    {
        var orders = new List<RailwayTrainModel[]>();
        trains.PermuteAll(orders);
        permuteModels = [.. orders.Select((order, id) => new RailwayPermuteItem(id, order))];
    }

    protected override void OnLoaded() => PermuteAll();
}

public sealed record RailwayPermuteItem(int id, RailwayTrainModel[] permute);
