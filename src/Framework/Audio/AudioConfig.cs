namespace Quarn.Audio;

/// <summary>One sound as it is played everywhere.</summary>
public class AudioConfig : Asset
{
    [FromScene] public Sound? clip;
    [FromScene] public float volume = 1;

    /// <summary>None: the player's own.</summary>
    [FromScene] public SoundGroup? output;

    [FromScene] public bool isLoop;
}
