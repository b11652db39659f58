using MetaGame.MiniGames;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures;

/// <summary>Makes a round's task out of the text of some task sheets.</summary>
public abstract class CatchStarTaskBuilder : Component
{
    [FromScene] private List<string> _databases;

    public bool IsDatabaseSupported(string database) => _databases.Contains(database);

    public abstract void BuildTask(EduGameArgs args, CatchStarTask task);
}
