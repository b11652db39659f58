namespace Utils.Motions.Core.DragDrop.Snapping;

public enum FilterMode { Default, AlwaysTrue, AlwaysFalse }

/// <summary>Beside a place: which things it takes. One filter that says yes is enough.</summary>
public abstract class SnappingFilter : Component
{
    [FromScene] public FilterMode mode;

    public bool CheckFilter(MotionEntryDragDropBase dragDrop) => mode switch
    {
        FilterMode.Default => Filter(dragDrop),
        FilterMode.AlwaysTrue => true,
        FilterMode.AlwaysFalse => false,
        _ => throw new InvalidOperationException($"{Object.Name}: no filter mode {mode}"),
    };

    protected abstract bool Filter(MotionEntryDragDropBase dragDrop);
}
