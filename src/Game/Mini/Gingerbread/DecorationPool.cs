using Utils.Motions;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Tutorial;

namespace MiniGames.Games.Gingerbread;

/// <summary>A cup of equal sweets: copies of one, until the cup is empty.</summary>
public sealed class DecorationPool : Component, IMotionEntryInit
{
    [FromScene] public SceneObject stackSnapPoint;
    [FromScene] public DragSnappingStack stack;
    [FromScene] public UIDecoration origin;
    [FromScene] public MotionGroup motionGroup;
    [FromScene] public DragDropTouchTutorial? tutorial;
    [FromScene] public int count = 20;

    public void MotionEntryInit() => CreateChildren();

    private void CreateChildren()
    {
        stack.stackPoints = [.. Enumerable.Repeat(stackSnapPoint, count)];
        stack.stackEntries = new Utils.Motions.Core.DragDrop.MotionEntryDragDropBase?[count];
        for (int i = 0; i < count; i++)
        {
            var sweet = SceneObject.Copy(origin, origin.Object.Parent);
            sweet.ownerStack = stack;
            sweet.motionEntry.isInitialized = false;
            motionGroup.InjectEntry(sweet.motionEntry);
            sweet.motionEntry.onSnappingEnter += StopTutorial;
            stack.stackEntries[i] = sweet.motionEntry;
            sweet.Object.Active = false;
        }
        origin.Object.Active = false;
        stack.ReInitStack();
    }

    private void StopTutorial(object? sender, object e)
    {
        if (tutorial != null)
            tutorial.StopTutorial();
    }
}
