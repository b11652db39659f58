using MetaGame.MiniGames;

namespace RodIroze.Games.ComparingNumbers;

/// <summary>Reads tasks like 3&lt;5: what is no digit is the sign.</summary>
public sealed class ComparingNumbersTaskBuilder : Component
{
    [FromScene] private string _numbers = "0123456789";

    public void BuildTask(EduGameArgs args, ComparingNumbersTask task)
    {
        string[] signs = args.Task.Split(_numbers.ToCharArray(), StringSplitOptions.RemoveEmptyEntries);
        task.Setup(args.Task, signs.FirstOrDefault() ?? "");
    }
}
