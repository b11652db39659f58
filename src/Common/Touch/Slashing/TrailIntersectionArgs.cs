namespace Utils.Motions.Slash;

/// <summary>A ball to be cut, as the camera sees it.</summary>
public readonly struct TrailIntersectionArgs
{
    public readonly Camera camera;

    /// <summary>Pixels, and the depth.</summary>
    public readonly Vector3 screenViewCenter;

    /// <summary>Pixels.</summary>
    public readonly float screenViewR;

    /// <summary>From the camera.</summary>
    public readonly float distance;
    public readonly float worldR;

    public TrailIntersectionArgs(Camera camera, Vector3 worldCenter, float worldR)
    {
        (this.camera, this.worldR) = (camera, worldR);
        screenViewCenter = camera.ToScreen(worldCenter);
        var center = screenViewCenter;
        screenViewR = (Reach(camera.Object.Right) + Reach(camera.Object.Up)) / 2;
        distance = Vector3.Distance(camera.Object.Position, worldCenter);

        float Reach(Vector3 way)
        {
            var edge = camera.ToScreen(worldCenter + way * worldR) - center;
            return new Vector2(edge.X, edge.Y).Length();
        }
    }
}

/// <param name="worldSegment">The piece of the trail that cuts.</param>
/// <param name="viewDirection">From the middle of the ball to the cut, in pixels.</param>
/// <param name="slashId">The same for all cuts of one stroke.</param>
public readonly record struct IntersectionResult(bool intersection, Segment3 worldSegment, Vector3 viewDirection, object? slashId)
{
    public static readonly IntersectionResult empty;
}
