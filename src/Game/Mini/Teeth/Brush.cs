namespace MiniGames.Games.Teeth;

/// <summary>A toothbrush for one colour of paste.</summary>
public sealed class Brush : Component
{
    [FromScene] public PasteColor brushColor;
}
