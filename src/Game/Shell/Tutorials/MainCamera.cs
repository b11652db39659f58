namespace MetaGame.Tutorials;

/// <summary>The camera that shows the game.</summary>
public sealed class MainCamera(Camera mainCamera)
{
    public Vector2 WorldToScreen(Vector3 worldPoint)
    {
        var point = mainCamera.ToScreen(worldPoint);
        return new Vector2(point.X, point.Y);
    }
}
