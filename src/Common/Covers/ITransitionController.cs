namespace Velko.Transition;

public interface ITransitionController
{
    /// <summary>Ends when the screen is covered.</summary>
    Tween Begin(TransitionType type);

    void BeginInstantly(TransitionType type);

    /// <summary>Ends when the screen is free.</summary>
    Tween Finish(TransitionType type);

    void FinishInstantly(TransitionType type);
}
