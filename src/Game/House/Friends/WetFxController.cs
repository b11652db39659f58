using QuarnFx;
using Utils.Timeline;
using Zuraverov.Bathroom.Puddles;

namespace Zuraverov.Common.Effects;

/// <summary>Who comes out of the water drips for a while and leaves puddles.</summary>
public sealed class WetFxController : Component
{
    private ActionToken? _turnFxOffActionToken, _particlesFxToken;

    /// <summary>Seconds from getting wet to the first drops.</summary>
    [FromScene] public float particlesTimeout = 3;

    /// <summary>Seconds from the last wetting to being dry.</summary>
    [FromScene] public float timeout = 30;
    [FromScene] public QuarnMaterialBlendSwitcher? materialSwitcher;
    [FromScene] public Particles? wetParticles;
    [FromScene] public PuddlesSpawner? spawner;

    public void Play()
    {
        if (materialSwitcher != null)
            materialSwitcher.SetFx(true);
        _turnFxOffActionToken?.Cancel();
        _particlesFxToken ??= ActionsTimeline.Post(particlesTimeout, StartParticles);
        _turnFxOffActionToken = ActionsTimeline.Post(timeout, Stop);
        if (spawner != null)
            spawner.AddSpawnPosition(Object);
    }

    public void Stop()
    {
        if (wetParticles != null)
            wetParticles.Stop();
        if (materialSwitcher != null)
            materialSwitcher.SetFx(false);
        _turnFxOffActionToken?.Cancel();
        _particlesFxToken?.Cancel();
        _turnFxOffActionToken = _particlesFxToken = null;
        if (spawner != null)
            spawner.RemoveSpawnPosition(Object);
    }

    public void StartParticles()
    {
        if (wetParticles != null)
            wetParticles.Play();
    }

    protected override void OnDestroyed() => Stop();
}
