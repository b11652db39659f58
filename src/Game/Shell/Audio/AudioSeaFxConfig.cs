using Quarn.Audio;

namespace Metagame.Audio;

public class AudioSeaFxConfig : Asset
{
    [FromScene] private Sound? _bubbles;
    [FromScene] private AudioInfo _bubblesAmbient = new();

    public Sound? Bubbles => _bubbles;

    public AudioInfo BubblesAmbient => _bubblesAmbient;
}
