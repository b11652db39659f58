using Quarn.Core.Asyncs;
using Utils.Motions;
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
            if (Clock.RealNow - _touched < _idleTimeout || _interactions.HasAnyMotion() || Next() is not { } tutorial)
                continue;
            double before = _touched;
            var hint = tutorial.Execute(_finger);
            // A hint that a touch has ended never completes.
            while (!hint.isComplete && _touched == before)
                await Timeline.SkipFrame();
        }
    }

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
