using MetaGame.MiniGames;

namespace RodIroze.Games.Examples;

public sealed class ExamplesTaskBuilder : Component
{
    public void BuildTask(EduGameArgs args, ExamplesTask task) => task.Setup(args.Task);
}
