namespace MetaGame;

/// <summary>All games of the program by kind.</summary>
public sealed class GamesRegistry : Asset
{
    [FromScene] private EduGameInfo[] _rodIroze = [];
    [FromScene] private CreativeGameInfo[] _creativeGames = [];
    [FromScene] private LegacyGameInfo[] _legacyGames = [];
    [FromScene] private StoryInfo[] _storyGames = [];

    public GameInfo? FindGame(string id) =>
        ((IEnumerable<GameInfo>)[.. _rodIroze, .. _creativeGames, .. _legacyGames, .. _storyGames]).FirstOrDefault(game => game.GameId == id);
}
