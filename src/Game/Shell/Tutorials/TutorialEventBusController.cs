using Metagame.Tutorials.Events;
using Quarn.Patterns.EventBus;

namespace MetaGame.Tutorials;

/// <summary>Games ask for hands on their event bus. A new one takes the place of the old.</summary>
public sealed class TutorialEventBusController : Component
{
    [Inject] private IEventBus _eventBus;
    [Inject] private TutorialController _tutorialController;

    protected override void OnCreated()
    {
        _eventBus.Subscribe<DragDropTutorialEvent>(DragDrop);
        _eventBus.Subscribe<TapTutorialEvent>(Tap);
        _eventBus.Subscribe<SplineTutorialEvent>(Spline);
        _eventBus.Subscribe<StopTutorialEvent>(Stop);
        _eventBus.Subscribe<DisableTutorialEvent>(Disable);
    }

    protected override void OnDestroyed()
    {
        _eventBus.UnSubscribe<DragDropTutorialEvent>(DragDrop);
        _eventBus.UnSubscribe<TapTutorialEvent>(Tap);
        _eventBus.UnSubscribe<SplineTutorialEvent>(Spline);
        _eventBus.UnSubscribe<StopTutorialEvent>(Stop);
        _eventBus.UnSubscribe<DisableTutorialEvent>(Disable);
    }

    private void DragDrop(DragDropTutorialEvent e)
    {
        _tutorialController.Stop();
        _tutorialController.DragDrop(e);
    }

    private void Tap(TapTutorialEvent e)
    {
        _tutorialController.Stop();
        _tutorialController.Tap(e);
    }

    private void Spline(SplineTutorialEvent e)
    {
        _tutorialController.Stop();
        _tutorialController.Spline(e);
    }

    private void Stop(StopTutorialEvent e) => _tutorialController.Stop();

    private void Disable(DisableTutorialEvent e) => _tutorialController.SetTutorialEnabled(false);
}
