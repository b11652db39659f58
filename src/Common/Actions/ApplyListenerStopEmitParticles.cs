namespace CoreUtils.Core;

public class ApplyListenerStopEmitParticles : ApplyAction
{
    [FromScene] public Particles particles;

    public override void Apply() => particles.Stop();
}
