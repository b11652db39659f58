using MiniGames.Games.Hexagons.Difficulty;

namespace MiniGames.Games.Hexagons;

/// <summary>Deals the tasks of a game. Each game goes on in the alphabet where the last one ended.</summary>
public sealed class HexagonsDifficultyController : Component
{
    private readonly Queue<HexagonsTask> _tasksQueue = [];

    [FromScene] private HexagonsUserObject userObject;
    [Inject] private HexagonsConfigsProvider _configsProvider;

    public int tasksCount => _tasksQueue.Count;

    public void ChooseDifficulty()
    {
        userObject.Load();
        var models = _configsProvider.CurrentDifficultyModels;
        var model = models.FirstOrDefault(it => it.Check(userObject.model.gamesComplete)) ?? models[^1];
        _tasksQueue.Clear();
        foreach (var task in model.CreateTasks(_configsProvider.CurrentCharsOrder))
            _tasksQueue.Enqueue(task);
    }

    public HexagonsTask NextTask() => _tasksQueue.Dequeue();

    public bool Empty() => _tasksQueue.Count == 0;

    public void CompleteDifficulty()
    {
        userObject.model.gamesComplete++;
        userObject.Save();
    }
}
