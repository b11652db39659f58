namespace MiniGames.Games.Memory;

/// <summary>Its children are the places of exactly as many cards.</summary>
public sealed class MemoryFixedLayout : Component
{
    public bool IsCountSupported(int count) => count == Object.Children.Count;

    public void Layout(List<MemoryCard> cards)
    {
        for (int i = 0; i < cards.Count; i++)
        {
            var (card, seat) = (cards[i].Object, Object.Children[i]);
            card.Position = seat.Position;
            card.Rotation = seat.Rotation;
            card.LocalScale = seat.LocalScale;
        }
    }
}
