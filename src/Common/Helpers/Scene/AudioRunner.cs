namespace CoreUtils.Stupid;

/// <summary>Plays the speakers below an object by the names of theirs.</summary>
public class AudioRunner : Component
{
    private List<Speaker> _sounds = [];

    /// <summary>None: the object itself.</summary>
    [FromScene] public SceneObject? soundsRoot;

    public void RunAudio(string soundName) => _sounds.FindAll(sound => sound.Object.Name == soundName).ForEach(sound => sound.Play());

    public void StopAudio(string soundName) => _sounds.FindAll(sound => sound.Object.Name == soundName).ForEach(sound => sound.Stop());

    protected override void OnCreated() => _sounds = (soundsRoot ?? Object).FindAll<Speaker>();
}
