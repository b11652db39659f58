namespace Velko.SoundSystem;

/// <summary>Sounds to be found by their names.</summary>
public class AudioModelList : Asset
{
    [FromScene] public AudioModel[] audioList = [];
    private Dictionary<string, AudioModel>? _audioDict;

    public void Initialize() => _audioDict ??= audioList.ToDictionary(audio => audio.AssetName);

    public AudioModel? GetAudio(string audioName)
    {
        if (_audioDict!.TryGetValue(audioName, out var audio))
            return audio;
        Log.Error($"Can't find audio model - {audioName}");
        return null;
    }
}
