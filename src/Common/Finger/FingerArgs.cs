using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.PointClick;

namespace Zuraverov.Tutorials.Finger.States;

/// <param name="loopCount">After so many taps the hint ends; a negative count has no end.</param>
public sealed record TapArgs(SceneObject transform, int loopCount);

/// <summary>A click on any of the entries ends the hint.</summary>
/// <inheritdoc cref="TapArgs"/>
public sealed record TapListArgs(SceneObject transform, int loopCount, List<MotionEntryPointClick> entries);

/// <inheritdoc cref="TapArgs"/>
public sealed record TapUIArgs(SceneObject transform, Button button, int loopCount);

/// <inheritdoc cref="TapArgs"/>
public sealed record TapActionArgs(SceneObject transform, Action onClick, int loopCount);

/// <summary>What the child must do with the thing until it counts as its answer.</summary>
public enum WaitDragMode { None, DragStart, DragFinish, LeaveSnapping }

/// <summary>Shows once how a thing is dragged. A caller that wants it again and again looks at the result after each time.</summary>
public sealed class WaitDragArgs(SceneObject start, SceneObject finish, MotionEntryDragDropBase entry, WaitDragMode mode)
    : WaitDragListArgs(start, finish, [entry], mode);

/// <inheritdoc cref="WaitDragArgs"/>
public class WaitDragListArgs(SceneObject start, SceneObject finish, List<MotionEntryDragDropBase> entry, WaitDragMode mode)
{
    /// <summary>The child has done it.</summary>
    public bool outResult;

    public SceneObject start { get; } = start;

    public SceneObject finish { get; } = finish;

    public List<MotionEntryDragDropBase> entry { get; } = entry;

    public WaitDragMode mode { get; } = mode;
}

/// <summary>Where on the screen the camera brings its target.</summary>
public enum VisibleZone { None, Left, Right, Center }
