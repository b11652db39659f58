namespace RodIroze.Games.Puzzle;

/// <summary>A slot of the tray.</summary>
public sealed class PuzzlePartContainer : Component
{
    public bool IsEmpty => Object.Children.Count == 0;
}
