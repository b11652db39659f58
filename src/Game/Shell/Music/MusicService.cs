using Quarn.Core.Asyncs;

namespace Metagame.Music;

/// <summary>Music behind menus and games. Each track fades out before the next fades in, however fast they are asked for.</summary>
public class MusicService : Component
{
    [FromScene] private Speaker _audioSource;
    [FromScene] private MusicLoadService _loadService;
    [FromScene] private float _fadeDuration = 1;
    private readonly Queue<MusicAsyncAction> _actions = new();
    private MusicAsyncAction? _currentAction;

    /// <summary>What was last asked for, not yet what is heard. Empty after a stop.</summary>
    public string? CurrentTrack { get; set; }

    public void Play(string trackId)
    {
        if (trackId == CurrentTrack)
            return;
        CurrentTrack = trackId;
        _actions.Enqueue(new StopMusicAsyncAction(_audioSource, _fadeDuration));
        _actions.Enqueue(new PlayMusicAsyncAction(_audioSource, _loadService, trackId, _fadeDuration));
    }

    public void Stop()
    {
        CurrentTrack = "";
        _actions.Enqueue(new StopMusicAsyncAction(_audioSource, _fadeDuration));
    }

    protected override void OnFrame()
    {
        if (_currentAction is { IsComplete: false })
            return;
        if (_actions.TryDequeue(out _currentAction))
            Object.Promise(_currentAction.Invoke);
    }
}
