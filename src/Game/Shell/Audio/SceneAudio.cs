using Quarn.Audio;

namespace Metagame.Audio;

public class SceneAudio
{
    [FromScene] private string _name = "";
    [FromScene] private AudioInfo _audioInfo = new();

    public string Name => _name;

    public AudioInfo AudioInfo => _audioInfo;
}
