using Quarn.Core;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>What bacteria of one colour leave behind: drops, spots on the view, splashes on the teeth, and the pellets that make them.</summary>
public sealed class BacteriasFxPool : Component
{
    [FromScene] public RangeFloat decalScale = new(0.8f, 1.2f);
    [FromScene] private SprayParticles _drops;
    [FromScene] private Particles _spray;
    [FromScene] private SplashesPool _splashes;
    [FromScene] private BacteriaAmmoPool _ammo;

    public BacteriaAmmo QueryAmmo() => _ammo.Query()!;

    /// <param name="direction">Of a stroke; zero: to all sides.</param>
    /// <param name="scale">Of the bacterium.</param>
    public void Play(Vector3 at, Vector3 direction, float scale) => _drops.Play(at, direction, scale);

    /// <summary>The whole view is sprinkled.</summary>
    public void Spray() => _spray.Play();

    public void PauseSprays() => _spray.Stop(clear: true);

    public void DoDecal(Vector3 target) => _splashes.Query()!.Setup(target, decalScale.Random());
}
