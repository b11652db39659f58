namespace MiniGames.Games.MyMiniGame;

public sealed class MyMiniGameCardPool : Component
{
    [FromScene] private MyMiniGameCard cardProto;
    [FromScene] private SceneObject spawnRoot;
    private int _spawned;

    public MyMiniGameCard SpawnCard(Sprite sprite)
    {
        var card = SceneObject.Copy(cardProto, spawnRoot);
        card.cardImage = sprite;
        card.Object.Name += ++_spawned;
        return card;
    }

    public void Remove(MyMiniGameCard card) => card.Object.Destroy();
}
