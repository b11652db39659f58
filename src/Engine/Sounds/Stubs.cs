namespace Engine;

public class Sound : Asset
{
    public float Seconds { get => throw new NotImplementedException(); }
    public void Prepare() { }
}

public class SoundGroup : Asset { }

public class Mixer : Asset
{
    public bool Get(string name, out float decibels) => throw new NotImplementedException();
    public void Set(string name, float decibels) { }
    public bool IsBusy(SoundGroup group) => throw new NotImplementedException();
}

public class Speaker : Component
{
    public Sound? Sound { get => throw new NotImplementedException(); set { } }
    public SoundGroup? Group { get => throw new NotImplementedException(); set { } }
    public float Volume { get => throw new NotImplementedException(); set { } }
    public float Pitch { get => throw new NotImplementedException(); set { } }
    public bool Loop { get => throw new NotImplementedException(); set { } }
    public bool PlayAtStart { get => throw new NotImplementedException(); set { } }
    public bool IsPlaying { get => throw new NotImplementedException(); }
    public void Play(float after = 0) { }
    public void PlayOnce(Sound sound, float volume = 1) { }
    public void Pause() { }
    public void Stop() { }
}
