using Utils.Motions.Core.DragDrop.Snapping;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Particles in the hand and over places; the "move" ones play on until the hand or the place is left.</summary>
public class DragDropComponentParticles : DragDropComponent, IMotionEntryDragDropInject
{
    private DragSnappingBase? _snapping;

    /// <summary>Everywhere but over the targets.</summary>
    [FromScene] public bool inverseCheck;
    [FromScene] public DragSnappingBase[] animationTargets = [];
    [FromScene] public Particles? startFx, moveFx, finishFx, enterSnappingFx, moveSnappingFx, leaveSnappingFx, finishSnappingFx;

    private bool IsWanted => animationTargets.Length == 0 || animationTargets.Contains(_snapping) != inverseCheck;

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) => Play(startFx, moveFx);
        entry.onFinish += (_, _) => End(finishFx, moveFx);
        entry.onSnappingEnter += (_, e) =>
        {
            _snapping = e.snapping;
            Play(enterSnappingFx, moveSnappingFx);
        };
        entry.onSnappingLeave += (_, _) =>
        {
            End(leaveSnappingFx, moveSnappingFx);
            _snapping = null;
        };
        entry.onSnappingFinish += (_, _) => End(finishSnappingFx, moveSnappingFx);
    }

    private void Play(Particles? once, Particles? loop)
    {
        if (!IsWanted)
            return;
        if (once != null)
            once.Play();
        if (loop != null)
            loop.Play();
    }

    private void End(Particles? once, Particles? loop)
    {
        if (IsWanted && once != null)
            once.Play();
        // Whatever began it: nothing plays on for ever.
        if (loop != null)
            loop.Stop();
    }
}
