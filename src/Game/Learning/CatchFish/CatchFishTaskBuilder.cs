using MetaGame.MiniGames;

namespace RodIroze.Games.CatchFish;

/// <summary>Makes a round's task out of the text of some task sheets.</summary>
public abstract class CatchFishTaskBuilder : Component
{
    [FromScene] private List<string> _databases;
    [FromScene] private int _progressMax = 5;
    /// <summary>So many more right ones among each set of fish.</summary>
    [FromScene] private int _extraCorrectCount = 1;

    protected int ProgressMax => _progressMax;

    public bool IsDatabaseSupported(string database) => _databases.Contains(database);

    public abstract void BuildTask(EduGameArgs args, CatchFishTask task);

    /// <summary>The words of the task; the first one is right and comes more often.</summary>
    protected string[] ReadTask(EduGameArgs args) => args.Task.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var right, ..] words
        ? [.. words, .. Enumerable.Repeat(right, _extraCorrectCount)]
        : throw new InvalidOperationException($"A task of the sheet '{args.Database}' is empty");
}
