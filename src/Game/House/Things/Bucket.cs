using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping.Components;
using Velko.Asyncs;

namespace Zuraverov.Bathroom;

/// <summary>Washes the towel that is put into it; then the towel jumps out again.</summary>
public sealed class Bucket : SnappingReaction
{
    [FromScene] public Particles particles;
    [FromScene] public Speaker speaker;
    [FromScene] public Sound washing;

    /// <summary>Where a clean towel jumps.</summary>
    [FromScene] public SceneObject finishPoint;

    /// <summary>Seconds.</summary>
    [FromScene] public float washDuration = 2;

    protected override void OnFinish(MotionEntryDragDropBase entry)
    {
        if (entry.Object.Get<Towel>() is not { } towel)
            return;
        entry.allowMotion = false;
        particles.Play();
        speaker.PlayOnce(washing);
        Planner.Chain(entry.Object).AddTimeout(washDuration).AddAction(Release, entry).AddFunc(towel.Jump, finishPoint)
            .AddAction(() => entry.allowMotion = true, CommandAttributes.InvokeOnTerminate);
    }

    private void Release(MotionEntryDragDropBase entry)
    {
        particles.Stop();
        if (entry.snapping == _snapping)
            _snapping.ForceRemoveSnapping(entry);
    }
}
