namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Particles while something is held over the place, and when it comes, goes or is let go.</summary>
public class SnappingComponentParticles : SnappingReaction
{
    /// <summary>Also while the place only guides things.</summary>
    [FromScene] public bool playOnProjection;
    [FromScene] public Particles? loopFx, enterFx, leaveFx, finishFx;

    public override void Inject(DragSnappingBase snapping)
    {
        base.Inject(snapping);
        snapping.onSnappingMove += (_, _) =>
        {
            if (!playOnProjection && loopFx is { IsPlaying: false })
                Play(loopFx);
        };
    }

    protected override void OnEnter(MotionEntryDragDropBase entry)
    {
        Play(loopFx);
        Play(enterFx);
    }

    protected override void OnLeave(MotionEntryDragDropBase entry) => End(leaveFx);

    protected override void OnFinish(MotionEntryDragDropBase entry) => End(finishFx);

    private void End(Particles? effect)
    {
        Play(effect);
        if (loopFx != null)
            loopFx.Stop();
    }

    private void Play(Particles? effect)
    {
        if (effect != null && (playOnProjection || !_snapping.onlyProjection))
            effect.Play();
    }
}
