using CoreUtils.Core.States;
using Utils.Timeline;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>Moves a grid with the states of an animator: what a friend carries sitting lies elsewhere than what he carries standing.</summary>
public class GridTransformForStates : Component
{
    private ActionToken? _actionToken;

    [FromScene] public bool active = true;
    [FromScene] public DragSnappingGrid dragSnappingGrid;
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public StateTransform[] stateTransforms = [];
    [FromScene] public SceneObject defaultTransform;
    [FromScene] public bool applyToSnapTransform;

    public void ApplyTransform(SceneObject transform)
    {
        dragSnappingGrid.gridTransform = transform;
        if (applyToSnapTransform)
            dragSnappingGrid.snapTransform = transform;
        _actionToken = null;
    }

    protected override void OnCreated() => stateEventsListener.onStateEnter += OnStateEnter;

    private void OnStateEnter(Animator sender, StateEventArgs args)
    {
        if (!active)
            return;
        _actionToken?.Cancel();
        var found = Array.Find(stateTransforms, it => args.stateInfo.Is(it.stateName));
        if (found is { timeout: > 0.001f })
            _actionToken = ActionsTimeline.Post(found.timeout, ApplyTransform, found.transform);
        else
            ApplyTransform(found?.transform ?? defaultTransform);
    }
}

public class StateTransform
{
    /// <summary>Seconds after the state began.</summary>
    public float timeout;
    public string stateName = "";
    public SceneObject transform;
}
