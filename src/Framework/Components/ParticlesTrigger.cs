namespace Quarn.Core;

/// <summary>Plays the particles at or below it while it is enabled.</summary>
public class ParticlesTrigger : Component
{
    [FromScene] private bool _stopOnDisable = true;
    private Particles? _particleSystem;

    protected override void OnCreated() => _particleSystem = Object.Find<Particles>();

    protected override void OnEnabled()
    {
        if (_particleSystem != null)
            _particleSystem.Play();
    }

    protected override void OnDisabled()
    {
        if (_stopOnDisable && _particleSystem != null)
            _particleSystem.Stop();
    }
}
