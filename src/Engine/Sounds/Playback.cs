using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>One sound being played.</summary>
internal sealed unsafe class Playback(Sound sound, float volume, float after) : IDisposable
{
    private const float BlinkSeconds = 0.04f;

    // Enough to play on through a frame that takes long, such as the start of a scene.
    private const float QueuedSeconds = 4;

    /// <summary>A sound that is cut fades by this share a frame. Larger steps would click.</summary>
    internal const float CutStep = 0.1f;

    private readonly Task<Samples>? _samples = SoundDevice.IsOpen ? sound.Read() : null;
    private SDL_AudioStream* _stream;
    private float _wait = after, _streamGain, _streamPitch = 1, _fade;
    private double _at;
    private bool _begun;

    public Sound Sound => sound;

    public float Gain { get; private set; }

    public float Pitch { get; private set; } = 1;

    public bool IsLooped { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Ended before its end.</summary>
    public bool IsCut { get; private set; }

    /// <summary>Its speaker is done with it.</summary>
    public bool IsOver { get; set; }

    public bool IsHeard => _begun && !IsPaused;

    public bool HasJustBegun => _wait <= 0 && _at < BlinkSeconds;

    /// <summary>False when the sound is over.</summary>
    public bool Advance(float seconds, float gain, float pitch, bool loop)
    {
        if (IsPaused)
            return true;
        if (_begun)
            _at += seconds * pitch;
        else if ((_wait -= seconds) > 0 || _samples is { IsCompleted: false })
            return true;
        if (_samples is { IsFaulted: true })
        {
            Log.Error(_samples.Exception!, sound);
            return false;
        }
        _begun = true;
        if (loop && sound.Seconds > 0)
            _at %= sound.Seconds;
        else if (_at >= sound.Seconds)
            return false;
        (Gain, Pitch, IsLooped) = (gain * volume, pitch, IsLooped | loop);
        if (_samples != null)
            Feed(_samples.Result, loop);
        return true;
    }

    public void Pause()
    {
        IsPaused = true;
        if (_stream != null)
            SDL_UnbindAudioStream(_stream);
    }

    public void Resume()
    {
        IsPaused = false;
        if (_stream != null)
            SDL_BindAudioStream(SoundDevice.Id, _stream);
    }

    /// <summary>Ends it before its end: softly, as a sudden silence clicks.</summary>
    public void Cut() => IsCut = true;

    /// <summary>Whether the sound card has played the rest.</summary>
    public bool RingOut()
    {
        if (_stream == null || IsPaused)
            return true;
        if (IsCut || IsLooped)
        {
            _fade = _fade == 0 ? _streamGain * CutStep : _fade;
            SDL_SetAudioStreamGain(_stream, _streamGain = Math.Max(0, _streamGain - _fade));
        }
        return _streamGain == 0 || (SDL_GetAudioStreamQueued(_stream) == 0 && SDL_GetAudioStreamAvailable(_stream) == 0);
    }

    public void Dispose()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    private void Feed(Samples samples, bool loop)
    {
        bool begins = _stream == null;
        if (begins)
            _stream = SoundDevice.Stream(samples);
        if (Gain != _streamGain || begins)
            SDL_SetAudioStreamGain(_stream, _streamGain = Gain);
        if (Pitch != _streamPitch)
            SDL_SetAudioStreamFrequencyRatio(_stream, _streamPitch = Pitch);
        if (begins && !loop)
        {
            Put(samples);
            SDL_FlushAudioStream(_stream);
        }
        int wanted = (int)(QueuedSeconds * Pitch * samples.Rate) * samples.Channels * sizeof(short);
        while (loop && SDL_GetAudioStreamQueued(_stream) < wanted)
            Put(samples);
        if (begins)
            SDL_BindAudioStream(SoundDevice.Id, _stream);
    }

    private void Put(Samples samples)
    {
        // The array is pinned, and this object keeps it until the stream is gone.
        fixed (short* values = samples.Values)
            SDL_PutAudioStreamDataNoCopy(_stream, (nint)values, samples.Values.Length * sizeof(short), null, 0);
    }
}
