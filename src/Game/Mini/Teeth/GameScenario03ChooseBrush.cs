using Utils.Motions;
using Utils.Motions.Core.DragDrop;
using Utils.PointersEvents;
using Utils.Tutorial;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>The child chooses a toothpaste and hands it over.</summary>
public sealed class GameScenario03ChooseBrush : GameScenarioTeeth
{
    [FromScene] public DragDropTouchTutorial chooseBrushTutorial;
    [FromScene] public UIPaste[] pastes = [];
    [FromScene] public SceneObject pasteTarget;
    private bool _isScenarioComplete;

    public override void OnInit()
    {
        foreach (var paste in pastes)
        {
            paste.onHandle += OnHandle;
            paste.onApplySnapping += OnSnapping;
        }
    }

    public override AsyncChain Execute()
    {
        pasteTarget.Active = true;
        chooseBrushTutorial.StartTutorial();
        BeginHelp();
        return Planner.Chain(Object)
            .AddAwait(info => info.IsComplete = _isScenarioComplete)
            .AddAction(EndHelp)
            .AddAction(() => _analytics.SetTeethState(TeethGameState.PasteDrop));
    }

    // A hint that comes again begins at the tube that was touched last.
    private void OnHandle(MotionEntryDragDropLegacy entry, PointerEvent e) => chooseBrushTutorial.args.start = ((UIPaste)entry).tutorialPosition;

    private void OnSnapping(MotionEntryDragDropLegacy entry, DragEntryTargetSnapResult result)
    {
        if (!result.finish || _isScenarioComplete)
            return;
        var paste = (UIPaste)entry;
        if (result.status == BindingStatus.None)
        {
            paste.MoveToOrigin();
            return;
        }
        chooseBrushTutorial.StopTutorial();
        parameters.SetParameter(TeethParameters.chosenPasteColor, paste.pasteColor);
        _isScenarioComplete = true;
        foreach (var each in pastes)
            each.allowMotion = false;
    }
}
