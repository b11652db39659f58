/*
 * Waits until the cup has been dropped on a target. OnSnapping follows the drag and sets
 * _isScenarioComplete, which the chain from Execute waits for.
 */
using Utils.Motions;
using Utils.Motions.Core.DragDrop;
using Utils.Tutorial;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>The child hands over the cup.</summary>
public sealed class GameScenario01MoveTeethBrush : GameScenarioTeeth
{
    [FromScene] public Cup cup;
    [FromScene] public Grubbit grubbit;
    [FromScene] public DragDropTouchTutorial moveTeethBrushTutorial;
    [FromScene] public float tutorialTimeout = 1;
    private bool _isScenarioComplete;

    public override void OnInit() => cup.onApplySnapping += OnSnapping;

    public override AsyncChain Execute() => Planner.Chain(Object)
        .AddAction(BeginHelp)
        .AddTimeout(tutorialTimeout)
        .AddAction(ShowHint)
        .AddAwait(info => info.IsComplete = _isScenarioComplete)
        .AddAction(EndHelp)
        .AddAction(() => _analytics.SetTeethState(TeethGameState.CupDrop));

    private void ShowHint()
    {
        // The cup may be handed over during the timeout. A hint started then would stay, as
        // OnSnapping has already made its call to stop it.
        if (!_isScenarioComplete)
            moveTeethBrushTutorial.StartTutorial();
    }

    private void OnSnapping(MotionEntryDragDropLegacy entry, DragEntryTargetSnapResult result)
    {
        bool isTaken = result.status != BindingStatus.None;
        // It reaches for the cup as soon as that is near.
        grubbit.SetKeepR(isTaken);
        // Until the drag is finished only the hand reacts, and it lets go again when the cup moves
        // away.
        if (!result.finish)
            return;
        if (!isTaken)
        {
            // Dropped beside the target, the cup goes back and the scenario keeps waiting.
            cup.MoveToOrigin();
            return;
        }
        moveTeethBrushTutorial.StopTutorial();
        _isScenarioComplete = true;
        // Once handed over, it can't be dragged away again.
        cup.allowMotion = false;
    }
}
