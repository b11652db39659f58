namespace Velko.Asyncs.Internal;

public sealed class AsyncStateAudioSource(Speaker audioSource) : AsyncState
{
    public override void Update() => isComplete = audioSource == null || !audioSource.IsPlaying;

    public override void Terminate()
    {
        if (audioSource != null)
            audioSource.Stop();
    }
}
