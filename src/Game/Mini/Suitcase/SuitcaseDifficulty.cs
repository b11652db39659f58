using MiniGames.Core;

namespace MiniGames.Games.Suitcase;

public enum SuitcaseFigureType
{
    Cube = 1,
    Cylinder = 2,
    Triangle = 3,
    Heart = 4,
    Hexagon = 5,
    Star = 6,
}

public enum SuitcaseColor
{
    Coral,
    Yellow,
    Blue,
}

public readonly record struct SuitcaseFigureCombination(SuitcaseFigureType figureType, SuitcaseColor figureColor);

public sealed class SuitcaseDifficulty : IGamesCount
{
    [FromScene] public string difficultyName = "";

    /// <summary>How many of the resting places get a figure, with those for the hollows.</summary>
    [FromScene] public int occupancyPercentage = 50;

    /// <summary>Suitcases in one game.</summary>
    [FromScene] public int levelsCount = 3;
    [FromScene] private int _gamesCount = 1;
    [FromScene] public SuitcaseFigureType[] figures = [];
    [FromScene] public SuitcaseColor[] colors = [];
    [FromScene] public SuitcaseMap[] levels = [];

    public int gamesCount => _gamesCount;
}

/// <summary>How far the child has come. Before the first full suitcase it is shown how to pack.</summary>
public sealed class SuitcaseUserObject : DifficultyUserObject<SuitcaseDifficulty>;
