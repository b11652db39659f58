using Velko.LoadSystem;

namespace Velko;

/// <summary>Part of a scene that follows its load: it begins when the child sees the scene, and lets go when the next load begins.</summary>
public abstract class SceneCore : Component
{
    [Inject] protected LoadControllerBase loadController;

    protected override void OnCreated()
    {
        loadController.onLoadStart += Clear;
        loadController.onLoadFinished += OnInitialize;
        loadController.onSceneStarted += StartScene;
    }

    protected override void OnDestroyed() => Clear();

    protected virtual void OnInitialize()
    {
    }

    protected virtual void StartScene()
    {
    }

    private void Clear()
    {
        loadController.onLoadStart -= Clear;
        loadController.onLoadFinished -= OnInitialize;
        loadController.onSceneStarted -= StartScene;
    }
}
