using QuarnStates.StateController;
using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace MiniGames.Games.Ship;

/// <summary>A whirlpool draws it in and turns it round.</summary>
public sealed class ShipStateMaelstrom : ShipStateHelpless
{
    [FromScene] private float jointK = 6;
    [FromScene] private ShipLerpService lerpService;
    [FromScene] private SceneObject shipTransform;
    private LerpJoint<Vector3> _lerpJoint;

    public void SetMaelstromTransform(SceneObject maelstrom) => _lerpJoint.SetTargetPosition(maelstrom.Position);

    protected override void OnCreated()
    {
        _lerpJoint = lerpService.AddJoint(new LerpClientTransform(shipTransform), jointK);
        _lerpJoint.enabled = false;
    }

    protected override void OnEnterState(StateEventArgs e)
    {
        base.OnEnterState(e);
        _lerpJoint.enabled = true;
    }

    protected override void OnExitState(StateEventArgs e)
    {
        base.OnExitState(e);
        _lerpJoint.enabled = false;
    }
}
