using Quarn.Core.Asyncs;
using Utils.Motions;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;

namespace Zuraverov.Tutorials.Context;

/// <summary>While the child does nothing, a hand shows in turn what there is to play with on the screen.</summary>
public sealed class ContextTutorialController : Component
{
    private List<ContextTutorial> _tutorials = [];
    private double _touched;
    private int _last = -1;

    [FromScene] private VirtualFinger _finger;
    [FromScene] private MotionListenerInteractions _interactions;
    [FromScene] private TutorialUserObject _tutorialUserObject;

    /// <summary>Seconds without a touch.</summary>
    [FromScene] private float _idleTimeout = 6;
    [FromScene] private float _switchTimeout = 1;

    /// <summary>Seconds until the first hint of a small game, which begins by showing what it wants.</summary>
    [FromScene] private float _firstTimeout = 1.5f;
    private Func<VirtualFinger, AsyncState?>? _smallGame;

    /// <summary>From now on the hand shows only what a small game asks for, if anything.</summary>
    public void Enter(Func<VirtualFinger, AsyncState?> hint)
    {
        _finger.Terminate();
        _smallGame = hint;
        _touched = Clock.RealNow - _idleTimeout + _firstTimeout;
    }

    /// <summary>Back to the things of the house.</summary>
    public void Leave()
    {
        _finger.Terminate();
        _smallGame = null;
        _touched = Clock.RealNow;
    }

    protected override void OnStarted()
    {
        _tutorials = Object.FindAll<ContextTutorial>();
        _tutorialUserObject.Sync(_tutorials);
        _touched = Clock.RealNow;
        Object.Promise(ShowAsync);
    }

    // The child plays by itself.
    protected override void OnFrame()
    {
        if (Pointers.Down.Count == 0)
            return;
        if (Clock.RealNow - _touched > _idleTimeout)
            _finger.Terminate();
        _touched = Clock.RealNow;
    }

    private async Promise ShowAsync()
    {
        while (true)
        {
            await Timeline.Delay(_switchTimeout);
            if (Clock.RealNow - _touched < _idleTimeout || _interactions.HasAnyMotion() || Begin() is not { } hint)
                continue;
            double before = _touched;
            // A hint that a touch has ended never completes.
            while (!hint.isComplete && _touched == before)
                await Timeline.SkipFrame();
        }
    }

    private AsyncState? Begin() => _smallGame != null ? _smallGame(_finger) : Next()?.Execute(_finger);

    private ContextTutorial? Next()
    {
        for (int i = 0; i < _tutorials.Count; i++)
        {
            _last = (_last + 1) % _tutorials.Count;
            if (_tutorials[_last].CanBeShown(Camera.Main!))
                return _tutorials[_last];
        }
        return null;
    }
}
