using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>One sound being played.</summary>
internal sealed unsafe class Playback(Sound sound, float volume, float after) : IDisposable
{
    // Enough to play on through a frame that takes long, such as the start of a scene.
    private const float QueuedSeconds = 4;
    private readonly Task<Samples>? _samples = SoundDevice.IsOpen ? sound.Read() : null;
    private SDL_AudioStream* _stream;
    private float _wait = after, _gain, _pitch = 1;
    private double _at;
    private bool _begun, _isLooped, _isCut;

    public bool IsPaused { get; private set; }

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
        if (_samples != null)
            Feed(_samples.Result, gain * volume, pitch, loop);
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
    public void Cut() => _isCut = true;

    /// <summary>Whether the sound card has played the rest.</summary>
    public bool RingOut()
    {
        if (_stream == null || IsPaused)
            return true;
        if (_isCut || _isLooped)
            SDL_SetAudioStreamGain(_stream, _gain *= 0.4f);
        return _gain < 0.001f || (SDL_GetAudioStreamQueued(_stream) == 0 && SDL_GetAudioStreamAvailable(_stream) == 0);
    }

    public void Dispose()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    private void Feed(Samples samples, float gain, float pitch, bool loop)
    {
        bool begins = _stream == null;
        if (begins)
            _stream = SoundDevice.Stream(samples);
        if (gain != _gain || begins)
            SDL_SetAudioStreamGain(_stream, _gain = gain);
        if (pitch != _pitch)
            SDL_SetAudioStreamFrequencyRatio(_stream, _pitch = pitch);
        if (begins && !loop)
        {
            Put(samples);
            SDL_FlushAudioStream(_stream);
        }
        int wanted = (int)(QueuedSeconds * pitch * samples.Rate) * samples.Channels * sizeof(short);
        while (loop && SDL_GetAudioStreamQueued(_stream) < wanted)
        {
            Put(samples);
            _isLooped = true;
        }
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
