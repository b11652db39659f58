using Quarn.Core.Asyncs;

namespace Metagame.Music;

/// <summary>One step of the music: a fade to silence or to a track.</summary>
public abstract class MusicAsyncAction
{
    public bool IsComplete { get; private set; }

    public async Promise Invoke()
    {
        try
        {
            await OnInvoke();
        }
        catch (Exception error)
        {
            // The tracks behind it are still wanted.
            Log.Error(error);
        }
        IsComplete = true;
    }

    protected abstract Promise OnInvoke();
}
