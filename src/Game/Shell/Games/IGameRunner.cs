namespace MetaGame;

public interface IGameRunner<TArgs>
{
    bool IsGameSupported(GameInfo info);

    /// <summary>Starts the game and returns at its first wait.</summary>
    void RunGame(GameInfo info, TArgs args);
}
