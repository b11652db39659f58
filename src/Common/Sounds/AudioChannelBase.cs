namespace Velko.SoundSystem;

/// <summary>Plays the sounds of one group in its own way.</summary>
public abstract class AudioChannelBase : Component
{
    [FromScene] public SoundGroup output;

    /// <summary>Whether its sounds can be ended before their end.</summary>
    [FromScene] public bool canStop = true;

    public abstract void Play(AudioModel audioModel);

    public void Stop(AudioModel audioModel)
    {
        if (canStop)
            OnStop(audioModel);
    }

    public void StopAll()
    {
        if (canStop)
            OnStopAll();
    }

    protected abstract void OnStop(AudioModel audioModel);

    protected abstract void OnStopAll();
}
