using Metagame.Tutorials.Events;
using Quarn.Patterns.EventBus;

namespace MetaGame.Tutorials;

/// <summary>Menus ask for demonstrations on their event bus. A new one takes the place of the old.</summary>
public sealed class FirstLaunchTutorialEventBusController : Component
{
    [Inject] private EventBus _eventBus;
    [Inject] private FirstLaunchTutorialController _tutorialController;

    protected override void OnCreated()
    {
        _eventBus.Subscribe<ScrollTutorialEvent>(Scroll);
        _eventBus.Subscribe<AutoTapTutorialEvent>(AutoTap);
    }

    protected override void OnDestroyed()
    {
        _eventBus.UnSubscribe<ScrollTutorialEvent>(Scroll);
        _eventBus.UnSubscribe<AutoTapTutorialEvent>(AutoTap);
    }

    private void Scroll(ScrollTutorialEvent e)
    {
        _tutorialController.Stop();
        _tutorialController.Scroll(e);
    }

    private void AutoTap(AutoTapTutorialEvent e)
    {
        _tutorialController.Stop();
        _tutorialController.AutoTap(e);
    }
}
