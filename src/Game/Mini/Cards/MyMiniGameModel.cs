namespace MiniGames.Games.MyMiniGame;

/// <summary>One round.</summary>
public sealed class MyMiniGameModel : Asset
{
    /// <summary>A hand points at the first card, and at its pair when the child has missed it.</summary>
    [FromScene] public bool showTutorial;
    [FromScene] public int cardsPairsCount;

    /// <summary>Who may live here. With fewer pictures than pairs some come twice.</summary>
    [FromScene] public List<Sprite> imagesSet = [];
}
