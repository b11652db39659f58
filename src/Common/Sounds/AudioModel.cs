namespace Velko.SoundSystem;

/// <summary>One sound. Its group decides which channel plays it.</summary>
public class AudioModel : Asset
{
    [FromScene] public Sound? clip;
    [FromScene] public float volume = 1;
    [FromScene] public SoundGroup? output;
    [FromScene] public bool isLoop;
}
