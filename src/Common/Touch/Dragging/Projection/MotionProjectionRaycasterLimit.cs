namespace Utils.Motions.Core.DragDrop;

/// <summary>The walls of the room, else its open front.</summary>
public class MotionProjectionRaycasterLimit(IMotionLimitsReference limits) : IMotionProjectionRaycaster
{
    public bool Raycast(Ray ray, out float enter) => limits.value.Raycast(ray, out enter) || limits.value.RaycastFront(ray, out enter);
}
