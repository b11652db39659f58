using MetaGame.MiniGames;

namespace RodIroze.Games.Hide;

/// <summary>Reads tasks like "red red;blue green": fireflies without a lamp, told apart by their colour.</summary>
public sealed class HideColorTaskBuilder : Component
{
    public void BuildTask(EduGameArgs args, HideTask task) => task.Setup(args.Task);
}
