namespace MetaGame;

/// <summary>A game in the registry. Its type says what kind of game it is.</summary>
public abstract class GameInfo
{
    [FromScene] private string _gameId = "";

    public string GameId => _gameId;

    public override string ToString() => GameId;
}
