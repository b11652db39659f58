namespace CoreUtils.Core;

public class ApplyListenerStartEmitParticles : ApplyAction
{
    [FromScene] public Particles particles;

    public override void Apply() => particles.Play();
}
