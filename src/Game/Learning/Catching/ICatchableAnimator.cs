namespace RodIroze.Games.StarsFigures;

/// <summary>How a thing to catch moves on its way.</summary>
public interface ICatchableAnimator
{
    void SetMoveState();

    void SetWaitState();

    /// <summary>"Not me": it was tapped and is not the wanted one.</summary>
    void SetNoState();
}
