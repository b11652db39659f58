/*
 * Hands each entry the services its type takes, out of one set given at construction. The
 * projection and joint factories are built once and shared by the drag entries. Inject tests the
 * types in order and does nothing for other kinds.
 */
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.PointClick;
using Utils.Movers.Core.LerpMove;
using Velko.SoundSystem;

namespace Utils.Motions.Core;

/// <summary>Gives things what they need before they are initialised.</summary>
public class MotionEntryInjectionFactory(
    Camera camera, IMotionLimitsReference limits, LerpMoveService lerpMoveService, ISoundController? soundController, IMotionInitStatus motionInitStatus)
{
    private readonly MotionProjectionFactory _motionProjectionFactory = new(camera, limits);
    private readonly DragJointFactory _dragJointFactory = new(lerpMoveService);

    public void Inject(MotionEntry entry)
    {
        // A legacy entry gets the limits' value as read at this moment, other drag entries the
        // reference itself.
        if (entry is MotionEntryPointClick click)
            click.Inject(soundController);
        else if (entry is MotionEntryDragDropLegacy legacy)
            legacy.Inject(limits.value);
        else if (entry is MotionEntryDragDropBase dragDrop)
            dragDrop.Inject(_motionProjectionFactory, _dragJointFactory, limits, lerpMoveService, motionInitStatus);
    }
}
