using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.StarsFigures;

public sealed class StarsChooseCheck : RoundCheck
{
    private const int Places = 3;
    private const string Figure = "Figure.template.yaml";

    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        string[] ids = round.Task.Split(' ');
        var known = Assets.Files(Figure).Select(file => Path.GetFileName(file)[..^Figure.Length].ToLowerInvariant());
        if (ids.Except(known).FirstOrDefault() is { } unknown)
            return $"there is no figure '{unknown}'";
        return ids.Length is < 2 or > Places || ids.Distinct().Count() < ids.Length ? $"a child chooses from 2 or {Places} different figures" : null;
    }
}
