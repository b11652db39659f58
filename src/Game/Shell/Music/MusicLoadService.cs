using Quarn.Core.Asyncs;

namespace Metagame.Music;

/// <summary>The tracks by their files' names.</summary>
public class MusicLoadService : Component
{
    [FromScene] private List<Sound> _clips = [];

    public Promise<Sound?> Load(string trackId)
    {
        var promise = new Promise<Sound?>();
        promise.SetResult(_clips.Find(clip => clip.AssetName == trackId));
        return promise;
    }

    public bool Has(string trackId) => _clips.Exists(clip => clip.AssetName == trackId);

    public void UnloadAll() { }
}
