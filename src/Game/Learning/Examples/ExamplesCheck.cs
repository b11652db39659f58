using System.Globalization;
using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.Examples;

public sealed class ExamplesCheck : RoundCheck
{
    private const int Most = 10;

    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        var task = new ExamplesTask();
        task.Setup(round.Task);
        var (a, sign, b, answer) = (Number(task.Equation.NumberA), task.Equation.Operator, Number(task.Equation.NumberB), Number(task.Equation.Answer));
        if (round.Task.Replace("?", "") != $"{a}{sign}{b}={answer}" || round.Task.Count(letter => letter == '?') != 1)
            return "it isn't an example with one missing number, like 3+?4=7";
        if ((sign == "+" ? a + b : a - b) != answer)
            return "its result is wrong";
        return Math.Max(a, answer) > Most ? $"there are flowers up to {Most} only" : null;
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
