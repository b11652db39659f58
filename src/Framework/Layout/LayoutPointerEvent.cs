namespace Quarn.Controls.Layout;

public delegate void LayoutPointerEvent(LayoutPointerEventArgs args);

/// <summary>The rectangle that was touched, and the finger.</summary>
public readonly record struct LayoutPointerEventArgs(LayoutRect LayoutRect, Pointer EventData)
{
    /// <summary>Where the finger is on the rectangle's plane, also when it has come over something else.</summary>
    public Vector3 Point
    {
        get
        {
            if (EventData.Camera == null)
                return EventData.Hit.Point;
            var (forward, ray) = (LayoutRect.Object.Forward, EventData.Camera.ScreenRay(EventData.Position));
            ray.Hits(new Plane(forward, -Vector3.Dot(forward, LayoutRect.Object.Position)), out float distance);
            return ray.At(distance);
        }
    }
}
