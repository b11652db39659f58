namespace Velko.UI;

/// <summary>A canvas that outlives scenes: after each load it finds its camera anew.</summary>
[Needs(typeof(Canvas))]
public sealed class CanvasAutoConnectCamera : Component
{
    [FromScene] private string cameraTag = "MainCamera";
    [FromScene] private bool changeZPosition = true;
    [FromScene] private float worldZPosition;
    private Canvas _canvas;

    protected override void OnCreated()
    {
        _canvas = Object.Get<Canvas>()!;
        Connect();
        Scenes.Loaded += OnSceneLoaded;
    }

    protected override void OnDestroyed() => Scenes.Loaded -= OnSceneLoaded;

    private void OnSceneLoaded(string scene) => Connect();

    private void Connect()
    {
        if (Scenes.Tagged<Camera>(cameraTag) is not { } camera)
            return;
        _canvas.Camera = camera;
        if (changeZPosition)
            _canvas.Distance = worldZPosition - camera.Object.Position.Z;
    }
}
