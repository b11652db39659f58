using Utils.Motions.Core.DragDrop;

namespace MiniGames.Games.Teeth;

/// <summary>Something to drag that finds its way back.</summary>
public abstract class ReturningThing : MotionEntryDragDropLegacy
{
    private Vector3 _originPosition;

    public void MoveToOrigin()
    {
        RemoveBindings();
        RestoreRotation();
        MoveTo(_originPosition);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _originPosition = Object.Position;
    }
}
