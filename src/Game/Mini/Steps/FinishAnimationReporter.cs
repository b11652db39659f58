namespace MiniGames.Core;

/// <summary>For an animation that plays on another object than its step.</summary>
public sealed class FinishAnimationReporter : Component
{
    [FromScene] private GameScenarioRunAnimations scenario;

    public void ReportAnimationFinish() => scenario.ReportAnimationFinish();
}
