namespace MiniGames.Games.Memory;

/// <summary>Found cards are dealt again.</summary>
public sealed class MemoryCardPool : Component
{
    private readonly List<MemoryCard> usedPool = [], nonUsedPool = [];

    [FromScene] private MemoryCard cardProto;
    [FromScene] private SceneObject spawnRoot;
    [FromScene] private ClickLocker _clickLocker;

    public MemoryCard SpawnCard(Sprite sprite)
    {
        var card = Take();
        usedPool.Add(card);
        card.CardSprite = sprite;
        return card;
    }

    public void Remove(MemoryCard card)
    {
        usedPool.Remove(card);
        nonUsedPool.Add(card);
        card.Object.Active = false;
    }

    private MemoryCard Take()
    {
        if (nonUsedPool.Count > 0)
        {
            var card = nonUsedPool[0];
            nonUsedPool.RemoveAt(0);
            return card;
        }
        var made = SceneObject.Copy(cardProto, spawnRoot, _clickLocker);
        made.Object.Name += usedPool.Count + 1;
        return made;
    }
}
