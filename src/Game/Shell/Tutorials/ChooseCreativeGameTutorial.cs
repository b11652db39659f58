using Metagame.Tutorials.Events;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace MetaGame;

/// <summary>Something in a menu that a hand may point at.</summary>
public interface IChooseCreativeGameTutorialTarget
{
    bool IsTutorialAllowed { get; }

    SceneObject TutorialTarget { get; }
}

/// <summary>Points at one of the things to choose that are in view, until it is stopped.</summary>
public sealed class ChooseCreativeGameTutorial : Component
{
    [FromScene] private SceneObject _targetsRoot;
    [FromScene] private LayoutRect _checkTutorialRect;
    [FromScene] private float _checkTimeout = 0.5f;
    [FromScene] private float _hideTimeout = 0.5f;
    [FromScene] private float _scale = 1.2f;
    [Inject] private IEventBus _eventBus;

    public void RunTutorial() => Object.Promise(TutorialCycle);

    public void StopTutorial()
    {
        Object.CancelPromise(TutorialCycle);
        _eventBus.Send(new StopTutorialEvent());
    }

    private async Promise TutorialCycle()
    {
        IChooseCreativeGameTutorialTarget? shown = null;
        while (true)
        {
            var next = shown.Exists() && IsTutorialVisible(shown) ? shown : FindTarget();
            if (next != shown)
            {
                if (shown != null || next == null)
                {
                    _eventBus.Send(new StopTutorialEvent());
                    await Timeline.Delay(_hideTimeout);
                }
                if (next != null)
                    _eventBus.Send(new TapTutorialEvent(next.TutorialTarget, Scale: _scale));
                shown = next;
            }
            await Timeline.Delay(_checkTimeout);
        }
    }

    private IChooseCreativeGameTutorialTarget? FindTarget() =>
        _targetsRoot.FindAll<IChooseCreativeGameTutorialTarget>().Find(target => target.IsTutorialAllowed && IsTutorialVisible(target));

    private bool IsTutorialVisible(IChooseCreativeGameTutorialTarget target) =>
        _checkTutorialRect.GetRectInfo().IncludeWorldPoint(target.TutorialTarget.Position, 0);
}
