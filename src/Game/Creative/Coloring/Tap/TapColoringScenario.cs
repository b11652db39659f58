using System.Globalization;
using CreativeGames.Games.Coloring.Configs;
using MetaGame;
using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Fx.Sprites.Coloring;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Coloring;

/// <summary>For the smallest: each tap brings out the colour of a piece, until the picture has all of them.</summary>
public sealed class TapColoringScenario : CreativeGameScenario
{
    [FromScene] private QuarnColoringSprite _sheet;
    /// <summary>Where the hand points to.</summary>
    [FromScene] private SceneObject _hint;
    [FromScene] private Character _cat;
    [FromScene] private ColoringSceneAnimator _sceneAnimator;
    [FromScene] private VoiceLine _task;
    /// <summary>So long a child may look before the hand helps.</summary>
    [FromScene] private float _hintDelay = 5;
    [Inject] private ColoringThemeConfig _themes;
    [Inject] private IEventBus _eventBus;
    private readonly PromiseCompletionSource<VoidType> _finished = new();
    private string _name = "";

    // Still under the cover.
    public override void OnInit()
    {
        _name = _themes.GetLevelByID(int.Parse(Args.SelectedGameId, CultureInfo.InvariantCulture))?.OutlineResourceName
            ?? throw new InvalidOperationException($"No theme has the picture {Args.SelectedGameId}");
        _sheet.Show(Assets.Get<QuarnColoring>(_name) ?? throw new InvalidOperationException($"There is no picture '{_name}'"), SavedPainting.Read(_name));
        _sheet.Colored += Colored;
    }

    public override async Promise<VoidType> RunScenario()
    {
        _task.Say();
        Object.Promise(ShowHandAsync);
        await _finished.promise;
        await _sceneAnimator.ShowFinishAnimation();
        return default;
    }

    // At once: whatever happens then, nothing is lost.
    private void Colored()
    {
        _sheet.Save(_name);
        _eventBus.Send(new StopTutorialEvent());
        if (!_sheet.IsFull)
        {
            Object.Promise(_cat.HopAsync);
            // Counts anew from here.
            Object.Promise(ShowHandAsync);
            return;
        }
        Object.CancelPromise(ShowHandAsync);
        _finished.SetResult(default);
    }

    private async Promise ShowHandAsync()
    {
        await Timeline.Delay(_hintDelay);
        _hint.LocalPosition = _sheet.FindHidden();
        _eventBus.Send(new TapTutorialEvent(_hint));
    }
}
