/*
 * A pellet shows itself, jumps to its target and hides again, and its pool hides all copies at the
 * start.
 */
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>A pellet of jelly, spat at a tooth.</summary>
public sealed class BacteriaAmmo : Component
{
    /// <summary>Its trail.</summary>
    [FromScene] public Particles particles;

    public AsyncChain Fly(Vector3 start, Vector3 target, float height, float duration)
    {
        Object.Active = true;
        Object.Position = start;
        particles.Play();
        // The tween is made only when its step comes, after the pellet has been put at the start.
        return Planner.Chain(Object).AddTween(() => Tween.Jump(Object, target, height, duration)).AddAction(Stop);
    }

    public void Stop() => Object.Active = false;
}

public sealed class BacteriaAmmoPool : RollPool<BacteriaAmmo>
{
    protected override void OnItemInit(BacteriaAmmo item) => item.Stop();
}
