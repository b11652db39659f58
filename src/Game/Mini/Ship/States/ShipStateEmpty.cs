using QuarnStates.StateController;

namespace MiniGames.Games.Ship;

/// <summary>The child can't steer. The arrow that shows where the ship wants to go shrinks away meanwhile.</summary>
public abstract class ShipStateHelpless : ShipState
{
    [FromScene] private SceneObject directionIndicator;
    [FromScene] private float arrowDuration = 0.3f;

    protected override void OnEnterState(StateEventArgs e)
    {
        base.OnEnterState(e);
        Tween.Scale(directionIndicator, Vector3.Zero, arrowDuration);
    }

    protected override void OnExitState(StateEventArgs e)
    {
        base.OnExitState(e);
        Tween.Scale(directionIndicator, Vector3.One, arrowDuration);
    }
}

/// <summary>A log has stopped it.</summary>
public sealed class ShipStateEmpty : ShipStateHelpless;
