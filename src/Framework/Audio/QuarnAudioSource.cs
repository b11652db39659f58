using Quarn.Core;

namespace Quarn.Audio;

/// <summary>One configured sound on the speaker beside it.</summary>
public class QuarnAudioSource : Component
{
    [FromScene] public AudioConfig audioConfig;
    [FromScene] private bool _playOnStart;
    private AudioInfo? _audioInfo;
    private Speaker? _audioSource;

    public void Play()
    {
        if (_audioSource == null)
            return;
        _audioInfo = new AudioInfo(audioConfig);
        _audioInfo.SetupAudioSource(_audioSource, null);
        _audioSource.Play();
    }

    public void PlayOneShot()
    {
        if (_audioSource == null)
            return;
        _audioInfo = new AudioInfo(audioConfig);
        _audioInfo.ApplyShot(_audioSource);
    }

    public void Stop()
    {
        if (_audioSource != null)
            _audioSource.Stop();
    }

    protected override void OnCreated()
    {
        _audioSource = this.GetOrAddComponent<Speaker>();
        _audioSource.PlayAtStart = false;
    }

    protected override void OnStarted()
    {
        if (_playOnStart)
            Play();
    }
}
