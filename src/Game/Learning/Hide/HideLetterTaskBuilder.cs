using MetaGame.MiniGames;

namespace RodIroze.Games.Hide;

/// <summary>Reads tasks like "А А;О М". The first round has other fireflies than the later ones.</summary>
public class HideLetterTaskBuilder : Component
{
    public void BuildTask(EduGameArgs args, HideTask task)
    {
        task.Setup(args.Task);
        task.SetGlobalColor(RandomColor(args.Index));
    }

    private static int RandomColor(int roundIndex) => 2 * Dice.Int(0, 3) + (roundIndex == 0 ? 0 : 1);
}
