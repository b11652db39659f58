using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>Says letters, numbers and words in the present language. While somebody speaks, what is asked for is dropped.</summary>
public class AudioMapService : Component
{
    [FromScene] private List<AudioMapConfig> _audioConfigs = [];
    [FromScene] private List<AudioMapConfig> _wordConfigs = [];
    [Inject] private QuarnAudio _quarnAudio;

    public void Play(string id) => Say(Find(_audioConfigs, Terms.Code, id.ToLowerInvariant()));

    public void PlayWord(string id) => Say(Find(_wordConfigs, Terms.Code, Word(id)));

    public bool IdExists(string id, string languageCode) => Find(_wordConfigs, languageCode, Word(id)) != null;

    private static string Word(string id) => id.ToLowerInvariant().Trim(' ', '\n', '\r');

    private static Sound? Find(List<AudioMapConfig> configs, string languageCode, string id) =>
        configs.Find(config => config.LanguageCode.Equals(languageCode, StringComparison.OrdinalIgnoreCase))?.ItemsMap.GetValueOrDefault(id);

    private void Say(Sound? clip)
    {
        if (clip != null && !_quarnAudio.IsVoiceChannelBusy())
            _quarnAudio.PlayVoice(clip);
    }
}
