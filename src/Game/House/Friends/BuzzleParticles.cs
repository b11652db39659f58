
namespace Zuraverov.Common.Characters;

/// <summary>Particles that belong to a state of a friend: hearts when it likes something, "z" when it sleeps.</summary>
public sealed class BuzzleParticles() : ShownInState("Like")
{
    [FromScene] public Particles particles;

    /// <summary>None stay behind when the friend is taken away.</summary>
    [FromScene] public bool clearsOnExit;

    protected override void Show() => particles.Play();

    protected override void Hide() => particles.Stop(clearsOnExit);
}
