namespace MiniGames.Games.MyMiniGame;

/// <summary>Places for exactly as many cards as it has children. It is seen only while they are played with.</summary>
public sealed class MyMiniGameFixedLayout : Component
{
    public bool IsCountSupported(int count) => count == Object.Children.Count;

    public void Layout(List<MyMiniGameCard> cards)
    {
        Object.Active = IsCountSupported(cards.Count);
        if (!Object.Active)
            return;
        for (int i = 0; i < cards.Count; i++)
            cards[i].Object.Position = Object.Children[i].Position;
    }
}
