using MetaGame.MiniGames;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures;

/// <summary>Reads tasks like "A B C D": the first one is right.</summary>
public sealed class CatchStarTextTaskBuilder : CatchStarTaskBuilder
{
    [FromScene] private int _progressMax = 5;
    /// <summary>So many more right ones among each set of stars.</summary>
    [FromScene] private int _extraCorrectCount = 1;

    public override void BuildTask(EduGameArgs args, CatchStarTask task)
    {
        string[] texts = args.Task.Split(' ');
        task.Setup([.. texts, .. Enumerable.Repeat(texts[0], _extraCorrectCount)], texts[0], _progressMax);
    }
}
