namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>One star of a figure. Times are in seconds.</summary>
/// <param name="Id">How it looks.</param>
/// <param name="Position">Where it comes from.</param>
/// <param name="Origin">Its place in the figure.</param>
/// <param name="Title">What is written on it.</param>
public readonly record struct StarFigureArgs(
    string Id, StarPosition Position, SceneObject Origin, float JumpPower, float JumpDuration, float NoDuration, int Number, string Title);
