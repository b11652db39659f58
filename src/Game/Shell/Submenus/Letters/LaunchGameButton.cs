using GamesStartScene;
using MetaGame.Tutorials;
using Quarn.Core.Asyncs;

namespace Submenus;

/// <summary>A game that can be played with the chosen letter or digit.</summary>
public sealed class LaunchGameButton : MenuButton, IAutoTapAction
{
    [FromScene] private string _game = "";
    [FromScene] private string _dataBase = "";
    [FromScene] private TutorialTapTarget _tapTarget;
    [FromScene] private Text _symbol;
    [FromScene] private float _tutorialTimeout = 0.5f;

    /// <summary>With the game and the sheet of its tasks.</summary>
    public event Action<string, string>? OnButtonClicked;

    public string Game => _game;

    public string DataBase => _dataBase;

    public TutorialTapTarget TapTarget => _tapTarget;

    /// <summary>Writes the letter or digit on its sign.</summary>
    public void SetSymbol(string symbol) => _symbol.Value = symbol;

    public void Activate() => Highlight(true);

    public void Deactivate() => Highlight(false);

    /// <summary>Does at once what a tap does.</summary>
    public void AutoTap() => OnButtonClicked?.Invoke(_game, _dataBase);

    /// <summary>The tap of a demonstration, which the child should see coming.</summary>
    public void Run() => Object.Promise(RunAsync);

    protected override void Tap()
    {
        AutoTap();
        PlayTap();
    }

    private async Promise RunAsync()
    {
        PlayTap();
        await Timeline.Delay(_tutorialTimeout);
        // Unless the child has left meanwhile.
        if (Pointers.Enabled)
            AutoTap();
    }
}
