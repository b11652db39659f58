using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// The sound card and what it plays. Without one everything goes on in the same time, silently: how far a sound is, the frames' clock tells.
/// </summary>
internal static unsafe class SoundDevice
{
    private static readonly List<Speaker> s_busy = [];
    private static readonly List<Playback> s_ending = [];
    private static bool s_paused;

    public static SDL_AudioDeviceID Id { get; private set; }

    /// <summary>Speakers with something to play.</summary>
    public static List<Speaker> Busy => s_busy;

    public static bool IsOpen => Id != 0;

    public static Recording? Recording { get; set; }

    public static void Reset()
    {
        Close();
        s_paused = false;
        Mixer.Only.Reset();
    }

    public static void Open()
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            Id = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (!IsOpen)
            Log.Warning($"No sound: {SDL_GetError()}");
    }

    /// <summary>Before SDL itself ends: streams that outlive it corrupt memory.</summary>
    public static void Close()
    {
        while (s_busy.Count > 0)
            s_busy[^1].Stop();
        foreach (var playback in s_ending)
            playback.Dispose();
        s_ending.Clear();
        if (!IsOpen)
            return;
        SDL_CloseAudioDevice(Id);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        Id = 0;
    }

    /// <summary>While the program is paused, sounds stand still and still count as playing.</summary>
    public static void Pause(bool paused)
    {
        s_paused = paused;
        if (!IsOpen)
            return;
        if (paused)
            SDL_PauseAudioDevice(Id);
        else
            SDL_ResumeAudioDevice(Id);
    }

    public static void Frame()
    {
        if (s_paused)
            return;
        Mixer.Only.Advance(Clock.RealDelta);
        for (int i = s_busy.Count - 1; i >= 0; i--)
            s_busy[i].Advance(Clock.RealDelta);
        Recording?.Frame(Clock.RealDelta);
        for (int i = s_ending.Count - 1; i >= 0; i--)
            if (s_ending[i].RingOut())
            {
                s_ending[i].Dispose();
                s_ending.RemoveAt(i);
            }
    }

    public static bool HasJustBegun(Sound sound)
    {
        foreach (var speaker in s_busy)
            foreach (var playback in speaker.Playbacks)
                if (playback.Sound == sound && playback.HasJustBegun)
                    return true;
        return false;
    }

    public static void Begin(Speaker speaker)
    {
        if (!s_busy.Contains(speaker))
            s_busy.Add(speaker);
    }

    /// <summary>Lets the card play what it already has.</summary>
    public static void End(Playback playback) => s_ending.Add(playback);

    public static SDL_AudioStream* Stream(Samples samples)
    {
        var from = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = samples.Channels, freq = samples.Rate };
        SDL_AudioSpec to;
        SDL_GetAudioDeviceFormat(Id, &to, null);
        return SDL_CreateAudioStream(&from, &to);
    }
}
