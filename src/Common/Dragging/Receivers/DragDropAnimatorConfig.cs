namespace Velko.Mechanics.DragDrop;

/// <summary>How fast and how large a thing is in the hand and after it.</summary>
public sealed class DragDropAnimatorConfig : Asset
{
    [FromScene] public DragDropAnimationDurations durations = new();
    [FromScene] public DragDropAnimatorScales scales = new();
}

/// <summary>In seconds.</summary>
public sealed class DragDropAnimationDurations
{
    public float snapToTargetDuration = 0.3f;
    public float backToOriginDuration = 0.3f;
    public float startDragDuration = 0.3f;
    public float finishDragDuration = 0.3f;
}

/// <summary>Times its own size.</summary>
public sealed class DragDropAnimatorScales
{
    public float dragScale = 1.2f;

    /// <summary>On its receiver.</summary>
    public float targetScale = 1;
}
