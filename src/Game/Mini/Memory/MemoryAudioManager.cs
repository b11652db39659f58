namespace MiniGames.Games.Memory;

public sealed class MemorySound
{
    [FromScene] public string name = "";
    [FromScene] public Sound clip;
    [FromScene] public SoundGroup output;
    [FromScene] public float volume = 1;
    [FromScene] public float pitch = 1;
    [FromScene] public bool isLoop;
}

/// <summary>The game's sounds by name.</summary>
public sealed class MemoryAudioManager : Component
{
    private readonly Dictionary<string, Speaker> _speakers = [];

    [FromScene] private MemorySound[] sounds = [];

    public void Play(string name)
    {
        if (_speakers.TryGetValue(name, out var speaker))
            speaker.Play();
    }

    public bool IsPlaying(string name) => _speakers.TryGetValue(name, out var speaker) && speaker.IsPlaying;

    protected override void OnCreated()
    {
        foreach (var sound in sounds)
        {
            var speaker = Object.Add<Speaker>();
            speaker.Sound = sound.clip;
            speaker.Group = sound.output;
            speaker.Volume = sound.volume;
            speaker.Pitch = sound.pitch;
            speaker.Loop = sound.isLoop;
            _speakers[sound.name] = speaker;
        }
    }
}
