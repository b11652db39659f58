using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>A hand that shows what to do. It follows things of the game, though another camera draws it.</summary>
public abstract class TutorialHand : Component, ITutorialStop
{
    [FromScene] private float _destroyDelay = 1;
    [FromScene] private VisibleAnimator _visibleAnimator;
    [Inject] private MainCamera _mainCamera;
    [Inject] private TutorialCamera _tutorialCamera;

    public virtual void Stop()
    {
        _visibleAnimator.SetVisible(false);
        Object.Promise(DestroyAsync);
    }

    public void SetAside(bool value) => _visibleAnimator.SetVisible(!value);

    protected void Show() => _visibleAnimator.SetVisible(true);

    protected Vector3 PlaceOf(SceneObject target) => PlaceOf(target.Position);

    /// <summary>Where the hand has to be, so that it is seen over this place of the game.</summary>
    protected Vector3 PlaceOf(Vector3 place) => _tutorialCamera.ScreenToWorld(_mainCamera.WorldToScreen(place));

    private async Promise DestroyAsync()
    {
        await Timeline.Delay(_destroyDelay);
        Object.Destroy();
    }
}
