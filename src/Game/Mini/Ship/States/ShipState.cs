using QuarnStates.StateController;

namespace MiniGames.Games.Ship;

/// <summary>What the ship does until something else happens to it.</summary>
public abstract class ShipState : QuarnStateBase
{
    public bool IsCurrent { get; private set; }

    protected override void OnEnterState(StateEventArgs e) => IsCurrent = true;

    protected override void OnExitState(StateEventArgs e) => IsCurrent = false;
}

/// <summary>It waits for the start, or is at its goal.</summary>
public sealed class ShipStateReady : ShipState;
