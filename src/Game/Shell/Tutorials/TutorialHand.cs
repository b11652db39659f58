using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>A hand that shows what to do. It follows things of the game, though another camera draws it.</summary>
public abstract class TutorialHand : Component, ITutorialStop
{
    [FromScene] private float _destroyDelay = 1;
    /// <summary>So much of it lies below what it shows.</summary>
    [FromScene] private float _length = 2.4f;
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

    /// <summary>What lies low it touches higher up, so that the hand stays on the screen.</summary>
    protected Vector3 Within(Vector3 place) => place with { Y = MathF.Max(place.Y, _tutorialCamera.ScreenToWorld(Vector2.Zero).Y + _length) };

    private async Promise DestroyAsync()
    {
        await Timeline.Delay(_destroyDelay);
        Object.Destroy();
    }
}
