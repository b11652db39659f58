using Quarn.Core;

namespace MiniGames.Games.Memory;

/// <summary>Pictures of one kind, which differ clearly in shape and colour.</summary>
public sealed class MemorySubject : Asset
{
    [FromScene] private Sprite[] imagesSet = [];

    public Sprite[] GetImagesSet(int numberOfCards) => imagesSet.GetRandomSubArray(numberOfCards);
}
