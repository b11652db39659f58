using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>A game's own sounds by name.</summary>
public class SceneAudioFxConfig : Asset
{
    [FromScene] private List<SceneAudio> _audios = [];

    public AudioInfo? GetAudioInfo(string name) => _audios.Find(audio => audio.Name == name)?.AudioInfo;
}
