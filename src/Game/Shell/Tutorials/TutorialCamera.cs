namespace MetaGame.Tutorials;

/// <summary>The camera that shows the hands, above the game.</summary>
public sealed class TutorialCamera(Camera tutorialCamera, float planeDistance)
{
    /// <summary>Where a hand has to be, so that it is seen at this place of the screen.</summary>
    public Vector3 ScreenToWorld(Vector2 screenPoint)
    {
        var ray = tutorialCamera.ScreenRay(screenPoint);
        return ray.Hits(new Plane(Vector3.UnitZ, -planeDistance), out float distance) ? ray.At(distance) : Vector3.Zero;
    }
}
