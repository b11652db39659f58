using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Zuraverov.Childroom;

/// <summary>A toy train. Once it stands on the platform of its colour, it waits there for the others.</summary>
public sealed class Train : Component
{
    private float _start, _from, _length;

    [FromScene] public DragSnappingPoint targetPlatform;
    [FromScene] public MotionEntryDragDrop motionEntry;

    /// <summary>What rides, while the thing itself keeps its place.</summary>
    [FromScene] public Picture meshRenderer;
    [FromScene] public Particles movementParticles, successParticles;

    public event Action? onCorrectTrainSnap;

    public bool inCorrectPlatform { get; private set; }

    public void CheckTrainSnapping()
    {
        if (inCorrectPlatform || motionEntry.snapping != targetPlatform)
            return;
        inCorrectPlatform = true;
        motionEntry.motionLocks.Add(this);
        successParticles.Play();
        onCorrectTrainSnap?.Invoke();
    }

    /// <summary>Once round: into the tunnel at the one end and out of that at the other.</summary>
    public void Ride(float from, float to, float seconds)
    {
        (_start, _from, _length) = (Object.Position.X, from, to - from);
        movementParticles.Play();
        Tween.Float(() => 0, Roll, _length, seconds).By(Ease.InOutSine).Completed += () => movementParticles.Stop();
    }

    /// <summary>The child may take it again.</summary>
    public void Free()
    {
        inCorrectPlatform = false;
        motionEntry.motionLocks.Remove(this);
        targetPlatform.ForceRemoveSnapping(motionEntry);
    }

    protected override void OnStarted() => motionEntry.onFinish += (_, _) => CheckTrainSnapping();

    private void Roll(float way) =>
        meshRenderer.Object.LocalPosition = Vector3.UnitX * (way < _length ? _from + (_start - _from + way) % _length - _start : 0);
}
