using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Zuraverov.Tutorials.Scenarios.ContextTutorial;

/// <summary>Only while a thing lies in a certain place, or only while it doesn't.</summary>
public sealed class TutorialFilterSnapping : Component, ITutorialFilter
{
    [FromScene] private DragSnappingBase _snapping;
    [FromScene] private MotionEntryDragDropBase _drag;
    [FromScene] private bool _inverse;

    public bool isAvailableForTutorial => _drag.snapping == _snapping != _inverse;
}
