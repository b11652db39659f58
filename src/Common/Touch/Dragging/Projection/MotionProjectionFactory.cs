/*
 * Gives each body its own projection, because that stores the grip.
 */
namespace Utils.Motions.Core.DragDrop;

public class MotionProjectionFactory(Camera camera, IMotionLimitsReference limits)
{
    public IMotionProjection Create(EntryColliders colliders) => new MotionProjection(camera, limits, colliders);
}
