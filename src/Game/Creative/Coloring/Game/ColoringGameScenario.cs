using System.Globalization;
using CreativeGames.Games.Coloring.Configs;
using MetaGame;
using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Coloring;

/// <summary>The child paints a picture for as long as it likes.</summary>
public sealed class ColoringGameScenario : CreativeGameScenario, ISceneScenarioFinish
{
    [FromScene] private ColoringController _coloringController;
    [FromScene] private SheetButton _nextButton;
    [FromScene] private ColoringSceneAnimator _sceneAnimator;
    [FromScene] private VoiceLine _task;
    [FromScene] private ColoringTutorialController _tutorial;
    [Inject] private ColoringThemeConfig _themes;
    [Inject] private IEventBus _eventBus;
    private readonly PromiseCompletionSource<VoidType> _completionSource = new();

    // Still under the cover.
    public override void OnInit()
    {
        var level = _themes.GetLevelByID(int.Parse(Args.SelectedGameId, CultureInfo.InvariantCulture))
            ?? throw new InvalidOperationException($"No theme has the picture {Args.SelectedGameId}");
        _coloringController.SetupPainting(level);
        _eventBus.Subscribe<PaintBegunEvent>(_ => OnPaintBegun());
        _nextButton.Clicked += NextButtonOnClick;
    }

    public override async Promise<VoidType> RunScenario()
    {
        _coloringController.SetPaintingEnable(true);
        _task.Say();
        Object.Promise(_tutorial.RunTutorialScenario);
        await _completionSource.promise;
        Object.CancelPromise(_tutorial.RunTutorialScenario);
        _eventBus.Send(new StopTutorialEvent());
        _coloringController.SetPaintingEnable(false);
        _coloringController.Hide();
        await _sceneAnimator.ShowFinishAnimation();
        return default;
    }

    private void OnPaintBegun()
    {
        _nextButton.SetVisible(true);
        // Who paints isn't disturbed, whatever the hand was pointing at.
        _eventBus.Send(new StopTutorialEvent());
    }

    private void NextButtonOnClick()
    {
        _nextButton.SetVisible(false);
        _completionSource.SetResult(default);
    }

    /// <summary>Also when the child leaves before it is done.</summary>
    public void Finish() => _coloringController.SaveTexture();
}
