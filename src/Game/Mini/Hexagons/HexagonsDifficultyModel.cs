namespace MiniGames.Games.Hexagons.Difficulty;

/// <summary>A walk from letter to letter, for children who have completed so many games.</summary>
public sealed class HexagonsDifficultyModel
{
    [FromScene] public int hintOnFails = 3;

    /// <summary>In so many first tasks the hand shows what to do.</summary>
    [FromScene] public int tutorialCount;
    [FromScene] public int minGamesCount;

    /// <summary>-1: no end.</summary>
    [FromScene] public int maxGamesCount = 3;

    /// <summary>The walk begins with one of these.</summary>
    [FromScene] public string startCharset = "А-Е";
    [FromScene] public HexagonTaskModel defaultTask = new();
    [FromScene] public int count;

    /// <summary>One task each, instead of `count` times the default one.</summary>
    [FromScene] public HexagonTaskModel[] customTasks = [];

    public List<HexagonsTask> CreateTasks(CharsOrder charsOrder)
    {
        var result = new List<HexagonsTask>();
        var starts = charsOrder.Parse(startCharset);
        char letter = starts[Dice.Int(0, starts.Count)];
        foreach (var model in customTasks.Length > 0 ? customTasks : Enumerable.Repeat(defaultTask, count))
        {
            var task = model.CreateTask(charsOrder, letter);
            task.hintOnFails = hintOnFails;
            task.showTutor = result.Count < tutorialCount;
            result.Add(task);
            letter = charsOrder.Next(letter);
        }
        return result;
    }

    public bool Check(int gamesComplete) => gamesComplete >= minGamesCount && (maxGamesCount == -1 || gamesComplete <= maxGamesCount);
}
