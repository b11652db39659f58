namespace Utils.Motions.Core.DragDrop;

/// <summary>Between rays of a camera and places in the room.</summary>
public interface IRaycaster
{
    Vector3 RayToWorld(Ray ray);

    Ray WorldToRay(Vector3 point);
}

public abstract class RaycasterCamera(Camera camera) : IRaycaster
{
    public Camera camera { get; } = camera;

    public abstract Vector3 RayToWorld(Ray ray);

    public Ray WorldToRay(Vector3 point)
    {
        var view = camera.ToView(point);
        return camera.ViewRay(new Vector2(view.X, view.Y));
    }
}
