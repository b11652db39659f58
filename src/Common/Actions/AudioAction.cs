namespace CoreUtils.Core;

public sealed class AudioAction : ApplyAction
{
    [FromScene] public Speaker audioSource;

    public override void Apply() => audioSource.Play();
}
