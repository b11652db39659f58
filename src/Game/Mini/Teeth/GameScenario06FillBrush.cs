using MiniGames.UI;
using Utils.Tutorial;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>A finger paints the paste onto the brush.</summary>
public sealed class GameScenario06FillBrush : GameScenarioTeeth
{
    private const int ProgressMax = 100;

    [FromScene] public PathTouchTutorial tutorial;
    [FromScene] public ToothpasteFill toothpasteFill;
    [FromScene] public float stopTutorialLimit = 0.1f;
    [FromScene] public float fillLimit = 0.85f;

    /// <summary>Follows the finger, with the tube.</summary>
    [FromScene] public SceneObject paste;
    [FromScene] public Grubbit grubbit;
    [FromScene] public bool useProgress = true;
    [FromScene] public AudioModel? completedSound;
    [FromScene] public SceneObject pasteHide, brushHide;
    [FromScene] public float hideDuration = 1;
    [Inject] private MiniGameProgress _progress;
    private bool _isScenarioComplete, _isHintOver;

    public override AsyncChain BeforeExecute()
    {
        if (!useProgress)
            return Planner.Empty();
        _progress.SetMaxValue(ProgressMax);
        _progress.SetValue(0, animated: false);
        return base.BeforeExecute().AddFunc(_progress.Show);
    }

    public override AsyncChain Execute()
    {
        var tube = parameters.GetParameter<UIPaste?>(TeethParameters.chosenPaste, null)!;
        var brush = parameters.GetParameter<Brush?>(TeethParameters.chosenBrush, null)!;
        tube.Object.MoveTo(paste);
        toothpasteFill.Object.Active = true;
        toothpasteFill.SetPaste(paste);
        toothpasteFill.SetPasteColor(tube.pasteColor);
        toothpasteFill.onPaint += OnPaint;
        tutorial.StartTutorial();
        BeginHelp();
        return Planner.Chain(Object)
            .AddAwait(info => info.IsComplete = _isScenarioComplete)
            .AddAction(EndHelp)
            .AddAction(toothpasteFill.TerminatePasteJoint)
            .AddTween(() => Tween.Move(paste, pasteHide.Position, hideDuration))
            .AddTween(() =>
            {
                toothpasteFill.Object.MoveTo(brush.Object);
                return Tween.Move(brush.Object, brushHide.Position, hideDuration);
            })
            .AddAction(() =>
            {
                grubbit.SetKeepR(false);
                grubbit.SetOpenMouth(true);
                toothpasteFill.onPaint -= OnPaint;
                _analytics.SetTeethState(TeethGameState.PastePainted);
            });
    }

    public override AsyncChain AfterExecute() => useProgress ? base.AfterExecute().AddFunc(_progress.Hide) : Planner.Empty();

    protected override void ShowHand()
    {
        _isHintOver = false;
        tutorial.StartTutorial();
    }

    private void OnPaint()
    {
        float level = toothpasteFill.GetLevel();
        if (level > stopTutorialLimit && !_isHintOver)
        {
            _isHintOver = true;
            tutorial.StopTutorial();
        }
        if (level > fillLimit)
        {
            _soundController.Play(completedSound);
            _isScenarioComplete = true;
            toothpasteFill.Complete();
            grubbit.SetLike();
            level = 1;
        }
        if (useProgress)
            _progress.SetValue((int)(level * ProgressMax), animated: true);
    }
}
