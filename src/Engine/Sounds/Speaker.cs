namespace Engine;

/// <summary>Plays a sound of its own, and others on top. It falls silent when its object is switched off.</summary>
public class Speaker : Component
{
    private readonly List<Playback> _playbacks = [];
    private Playback? _own;
    private Sound? _sound;

    public Sound? Sound
    {
        get => _sound;
        set
        {
            if (_sound != value && _own != null)
                End(_own);
            _sound = value;
        }
    }

    public SoundGroup? Group { get; set; } = SoundGroup.Effects;

    /// <summary>0 to 1.</summary>
    public float Volume { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>How much faster and higher than recorded.</summary>
    public float Pitch { get; set => field = Math.Clamp(value, 0.01f, 100); } = 1;

    public bool Loop { get; set; }

    public bool PlayAtStart { get; set; }

    /// <summary>Also while only a PlayOnce sounds, and while the whole program is paused.</summary>
    public bool IsPlaying
    {
        get
        {
            foreach (var playback in _playbacks)
                if (!playback.IsPaused)
                    return true;
            return false;
        }
    }

    /// <summary>From the beginning, or from where it was paused.</summary>
    public void Play(float after = 0)
    {
        if (_own is { IsPaused: true })
        {
            _own.Resume();
            return;
        }
        if (_own != null)
            End(_own);
        if (Sound != null)
            _own = Begin(Sound, 1, after);
    }

    /// <summary>On top of what plays already.</summary>
    public void PlayOnce(Sound sound, float volume = 1) => Begin(sound, volume, 0);

    public void Pause() => _own?.Pause();

    /// <summary>Ends all that it plays.</summary>
    public void Stop()
    {
        while (_playbacks.Count > 0)
            End(_playbacks[^1]);
    }

    internal List<Playback> Playbacks => _playbacks;

    internal override void Enter()
    {
        if (PlayAtStart)
            Play();
    }

    internal override void Leave() => Stop();

    internal void Advance(float seconds)
    {
        float gain = Volume * (Group ?? SoundGroup.Effects).Gain;
        for (int i = _playbacks.Count - 1; i >= 0; i--)
            if (!_playbacks[i].Advance(seconds, gain, Pitch, Loop && _playbacks[i] == _own))
                Remove(_playbacks[i]);
    }

    private Playback? Begin(Sound sound, float volume, float after)
    {
        if (!IsLive || !Object.IsAwake || sound == null)
            return null;
        // The same sound twice in a blink is only louder, and ten times it roars. A loop may have to go on alone.
        var playback = new Playback(sound, after == 0 && !Loop && SoundDevice.HasJustBegun(sound) ? 0 : volume, after);
        _playbacks.Add(playback);
        SoundDevice.Begin(this);
        return playback;
    }

    private void End(Playback playback)
    {
        playback.Cut();
        Remove(playback);
    }

    private void Remove(Playback playback)
    {
        _playbacks.Remove(playback);
        playback.IsOver = true;
        if (playback == _own)
            _own = null;
        SoundDevice.End(playback);
        if (_playbacks.Count == 0)
            SoundDevice.Busy.Remove(this);
    }
}
