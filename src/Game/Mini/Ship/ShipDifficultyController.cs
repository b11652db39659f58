using MiniGames.UI;

namespace MiniGames.Games.Ship;

/// <summary>Every completed game leads to a wilder river, and a lost one back to a calmer one.</summary>
public sealed class ShipDifficultyController : Component
{
    [FromScene] private ShipUserObject userObject;
    [FromScene] private ShipDifficulty[] difficulties = [];
    [FromScene] private MiniGameHealthPanel _healthPanel;

    public bool needTutorial => !userObject.hasAnyComplete;

    /// <summary>Shows one of the courses and hides all others.</summary>
    public ShipCourse StartGame()
    {
        userObject.Load();
        var levels = userObject.GetDifficulty(difficulties).levels;
        var chosen = levels[Dice.Int(0, levels.Length)];
        foreach (var course in difficulties.SelectMany(difficulty => difficulty.levels))
            course.Object.Active = course == chosen;
        return chosen;
    }

    public void CompleteGame() => userObject.CompleteDifficulty(difficulties);

    protected override void OnCreated() => _healthPanel.onLose += () => userObject.LoseDifficulty(difficulties);
}
