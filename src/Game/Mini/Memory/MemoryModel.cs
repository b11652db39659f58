namespace MiniGames.Games.Memory;

/// <summary>One round.</summary>
public sealed class MemoryModel : Asset
{
    [FromScene] public int cardsPairsCount;

    /// <summary>The cards show their pictures when they have come, for so many seconds.</summary>
    [FromScene] public bool isShowOnStartup;
    [FromScene] public float showTimeOnStartup;

    /// <summary>A card that was turned up turns back by itself, after so many seconds.</summary>
    [FromScene] public bool isShow;
    [FromScene] public float showTime = 2;
}
