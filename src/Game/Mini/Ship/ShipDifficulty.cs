using MiniGames.Core;

namespace MiniGames.Games.Ship;

/// <summary>Courses that are equally hard.</summary>
public sealed class ShipDifficulty : Component, IGamesCount
{
    [FromScene] public int gamesCount { get; private set; } = 1;

    [FromScene] public ShipCourse[] levels = [];
}

public sealed class ShipUserObject : DifficultyUserObject<ShipDifficulty>;
