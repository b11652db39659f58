using Utils.Motions.Core.DragDrop.Snapping;
using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Jumps onto a pile.</summary>
public class DragDropComponentMoveToStack : DragDropMoveComponent, IDragDropComponentMove
{
    [FromScene] public DragSnappingStack stack;

    public AsyncState Move() => MoveToStack();

    public AsyncState MoveToStack()
    {
        var top = stack.GetTopTarget();
        _entry.rigidbodyRotation = top.Rotation;
        return Jump(top.Position, () => stack.Add(_entry));
    }
}
