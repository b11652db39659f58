namespace MiniGames.UI;

/// <summary>One heart of a game. Its movements go on while the game stands still.</summary>
public sealed class MiniGameHealth : Component
{
    [FromScene] private SceneObject healthTransform;
    [FromScene] private float moveDuration = 0.5f;
    [FromScene] private Picture fullImage;
    private Vector3 _prevPosition;

    /// <summary>It is lost.</summary>
    [FromScene] public bool isEmpty { get; private set; }

    /// <summary>It is just being lost.</summary>
    internal bool IsLeaving { get; set; }

    public Tween Move(Vector3 position)
    {
        _prevPosition = healthTransform.LocalPosition;
        // The interface goes with the camera, which may be on its way.
        var place = Vector3.Transform(position, healthTransform.Parent!.ToLocal);
        return Tween.Move(healthTransform, place, moveDuration, local: true).By(Ease.InOutCubic).Unscaled();
    }

    public Tween MoveBack() => Tween.Move(healthTransform, _prevPosition, moveDuration, local: true).By(Ease.InOutCubic).Unscaled();

    public void SetEmpty(bool value)
    {
        isEmpty = value;
        fullImage.Object.Active = !value;
    }

    /// <summary>Flies from something in the game into its place. When no heart is missing, only a copy does, and vanishes.</summary>
    public Tween MoveBackFrom(Vector3 worldPosition, bool isAllSet)
    {
        var flying = isAllSet ? SceneObject.Copy(fullImage.Object, fullImage.Object.Parent) : fullImage.Object;
        if (!isAllSet)
            SetEmpty(false);
        flying.Active = true;
        flying.Position = GetUIWorldPosition(worldPosition);
        // Its place may itself be on the way back from the middle.
        var flight = Tween.Line().Unscaled().Then(Tween.Move(flying, Vector3.Zero, moveDuration, local: true).By(Ease.Linear));
        return isAllSet ? flight.Call(flying.Destroy) : flight;
    }

    /// <summary>Where the interface has what the child sees at that place of the game.</summary>
    public Vector3 GetUIWorldPosition(Vector3 worldPosition)
    {
        if (Camera.Main is not { } worldCamera || Object.FindUp<Canvas>() is not { } canvas)
            return worldPosition;
        var uiCamera = canvas.Camera != null ? canvas.Camera : worldCamera;
        var eye = uiCamera.Object;
        var ray = uiCamera.ScreenRay(new Vector2(worldCamera.ToScreen(worldPosition).X, worldCamera.ToScreen(worldPosition).Y));
        var onCanvas = eye.Position + eye.Forward * canvas.Distance;
        return ray.Hits(new Plane(eye.Forward, -Vector3.Dot(eye.Forward, onCanvas)), out float distance) ? ray.At(distance) : ray.Origin;
    }

    protected override void OnCreated() => SetEmpty(isEmpty);
}
