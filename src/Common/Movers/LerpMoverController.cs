namespace Utils.Movers.Core.LerpMove;

/// <summary>Steps a mover that belongs to one scene.</summary>
public class LerpMoverController : Component
{
    [FromScene] public bool unscaledTime;

    public LerpMoveService lerpMoveService { get; } = new();

    protected override void OnFrame() => lerpMoveService.Update(unscaledTime ? Clock.RealDelta : Clock.Delta);

    protected override void OnStep() => lerpMoveService.FixedUpdate(unscaledTime ? Clock.RealDelta : Clock.Delta);
}
