namespace MiniGames.Games.Memory;

public sealed class MemoryCardsLayout : Component
{
    [FromScene] private MemoryFixedLayout[] fixedLayouts = [];

    public void Layout(List<MemoryCard> cards)
    {
        var layout = Array.Find(fixedLayouts, layout => layout.IsCountSupported(cards.Count));
        if (layout == null)
        {
            Log.Error($"Unable layout {cards.Count} cards", this);
            return;
        }
        layout.Layout(cards);
        foreach (var card in cards)
            card.CacheLayout();
    }
}
