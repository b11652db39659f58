using System.Globalization;
using CreativeGames.Games.Coloring.Configs;
using MetaGame;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Coloring;

/// <summary>The child paints a picture for as long as it likes.</summary>
public sealed class ColoringGameScenario : CreativeGameScenario, ISceneScenarioFinish
{
    [FromScene] private ColoringController _coloringController;
    [FromScene] private SheetButton _finishButton;
    [FromScene] private Animator _sheet;
    [FromScene] private Character _cat;
    [FromScene] private Speaker _speaker;
    /// <summary>The finished painting is admired so long.</summary>
    [FromScene] private float _endTimeout = 2.5f;
    [Inject] private ColoringThemeConfig _themes;
    private readonly PromiseCompletionSource<VoidType> _finished = new();

    // Still under the cover.
    public override void OnInit()
    {
        var level = _themes.Find(int.Parse(Args.SelectedGameId, CultureInfo.InvariantCulture))
            ?? throw new InvalidOperationException($"No theme has the picture {Args.SelectedGameId}");
        _coloringController.SetupPainting(level);
        _coloringController.PaintBegun += () => _finishButton.SetVisible(true);
        _finishButton.Clicked += FinishButtonClick;
    }

    public override async Promise<VoidType> RunScenario()
    {
        _coloringController.SetPaintingEnable(true);
        await _finished.promise;
        _coloringController.SetPaintingEnable(false);
        _coloringController.Hide();
        _sheet.Trigger("Finish");
        _speaker.Play();
        Object.Promise(_cat.CheerAsync);
        await Timeline.Delay(_endTimeout);
        return default;
    }

    private void FinishButtonClick()
    {
        _finishButton.SetVisible(false);
        _finished.SetResult(default);
    }

    /// <summary>Also when the child leaves before it is done.</summary>
    public void Finish() => _coloringController.SaveTexture();
}
