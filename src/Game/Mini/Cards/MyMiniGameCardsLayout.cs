namespace MiniGames.Games.MyMiniGame;

public sealed class MyMiniGameCardsLayout : Component
{
    [FromScene] private MyMiniGameFixedLayout[] fixedLayouts = [];

    public void Layout(List<MyMiniGameCard> cards)
    {
        if (fixedLayouts.All(layout => !layout.IsCountSupported(cards.Count)))
            Log.Error($"Unable layout {cards.Count} cards", this);
        foreach (var layout in fixedLayouts)
            layout.Layout(cards);
    }
}
