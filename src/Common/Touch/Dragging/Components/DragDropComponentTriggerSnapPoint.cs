using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Puts a point where the last trigger wants it: a sitting friend is held elsewhere than a standing one.</summary>
public class DragDropComponentTriggerSnapPoint : DragDropComponent, IDragDropComponentTriggersListener
{
    private string? _trigger;

    [FromScene] public SnapPointTrigger[] points = [];
    [FromScene] public string defaultTrigger = "Default";
    [FromScene] public SceneObject snapPoint, defaultSnapPoint;

    public void SetTrigger(string triggerName)
    {
        _trigger = triggerName;
        Planner.Chain().AddAction(Apply);
    }

    public void SetDefaultTrigger() => SetTrigger(defaultTrigger);

    public void ResetTrigger(string trigger) { }

    public string GetDefaultTrigger() => defaultTrigger;

    private void Apply()
    {
        if (_trigger == null)
            return;
        snapPoint.Position = (Array.Find(points, point => point.trigger == _trigger)?.snapPoint ?? defaultSnapPoint).Position;
        _trigger = null;
    }
}

public class SnapPointTrigger
{
    public string trigger = "";
    public SceneObject snapPoint;
}
