namespace MetaGame;

/// <summary>A game's row in the tables.</summary>
public interface IGameData
{
    string GameId { get; }
}
