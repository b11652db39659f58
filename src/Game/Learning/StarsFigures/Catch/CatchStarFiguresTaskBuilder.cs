using MetaGame.MiniGames;
using RodIroze.Games.StarsFigures.Figures;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures;

/// <summary>Reads tasks like "heart fish house": as many stars are wanted as the first figure has.</summary>
public sealed class CatchStarFiguresTaskBuilder : CatchStarTaskBuilder
{
    [FromScene] private List<StarsFigureConfig> _configs;

    public override void BuildTask(EduGameArgs args, CatchStarTask task)
    {
        string id = args.Task.Split(' ')[0].Trim();
        var figure = _configs.Find(it => it.Id == id) ?? throw new InvalidOperationException($"No star figure '{id}'");
        task.Setup([""], "", figure.StarsCount);
    }
}
