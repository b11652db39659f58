using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components;

public class DragDropComponentMoveToPosition : DragDropMoveComponent
{
    public AsyncState Move(Vector3 target) => Jump(target);
}
