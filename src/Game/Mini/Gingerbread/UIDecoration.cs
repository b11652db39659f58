using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;

namespace MiniGames.Games.Gingerbread;

/// <summary>One sweet. In its cup it is only part of the heap that is painted there.</summary>
public sealed class UIDecoration : Component
{
    private List<Drawable> _meshes = [];

    [FromScene] public DragSnappingStack ownerStack;

    /// <summary>Seen while it can be taken away again.</summary>
    [FromScene] private SceneObject _edge;

    public MotionEntryDragDrop motionEntry => Object.Get<MotionEntryDragDrop>()!;

    private bool IsInHand => motionEntry.isDrag || motionEntry.isMove;

    /// <summary>Lies on this thing for good. One that is still in its cup stays there.</summary>
    public void StickTo(SceneObject thing)
    {
        if (IsInHand || motionEntry.snapping is not { } place || place == ownerStack)
            return;
        place.SelfRemoveSnapping(motionEntry);
        motionEntry.rigidbodyInstance.Enabled = false;
        Object.MoveTo(thing);
        _edge.Active = false;
        Enabled = false;
    }

    protected override void OnCreated() => _meshes = Object.FindAll<Drawable>();

    protected override void OnFrame()
    {
        bool isSeen = IsInHand || motionEntry.snapping != ownerStack;
        foreach (var mesh in _meshes)
            mesh.Enabled = isSeen;
        _edge.Active = IsInHand;
    }
}
