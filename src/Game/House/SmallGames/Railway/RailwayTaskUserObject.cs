using QuarnUser;

namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>Which order of the cars comes next.</summary>
public sealed class RailwayTaskUserObject : LocalUserObject
{
    [Saved] public int modelsIndex;
}
