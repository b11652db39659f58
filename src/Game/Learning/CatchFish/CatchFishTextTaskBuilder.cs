using MetaGame.MiniGames;

namespace RodIroze.Games.CatchFish;

/// <summary>Reads tasks like "7 1 4": fish with these numbers come, and the first one is right.</summary>
public sealed class CatchFishTextTaskBuilder : CatchFishTaskBuilder
{
    public override void BuildTask(EduGameArgs args, CatchFishTask task)
    {
        string[] texts = ReadTask(args);
        task.Setup(texts, texts[0], ProgressMax, "");
    }
}
