namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>On a pile the thing is felt where the pile says, not where it is.</summary>
public class DragColliderSwitch : DragDropComponent
{
    [FromScene] private Collider _collider;

    /// <summary>Takes the pose and the size of this one.</summary>
    public void SwitchCollider(Collider box)
    {
        _collider.Enabled = true;
        var it = _collider.Object;
        it.Position = box.Object.Position;
        it.Rotation = box.Object.Rotation;
        it.LocalScale *= box.Object.Scale / it.Scale;
        (_collider.Center, _collider.Size) = (box.Center, box.Size);
    }

    public void Deactivate() => _collider.Enabled = false;
}
