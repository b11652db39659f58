using Utils.Motions.Core.DragDrop.Snapping;
using Velko.Asyncs;

namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>Shows the car that belongs below it.</summary>
public sealed class RailwayTaskPanel : Component
{
    [FromScene] public DragSnappingPoint snappingPoint;

    /// <summary>Turning, it shows its back before its front comes again.</summary>
    [FromScene] public Picture front, back;
    [FromScene] public Animator animator;
    [FromScene] public string rollTrigger = "Roll", winTrigger = "Win";

    /// <summary>Seconds until the next board follows.</summary>
    [FromScene] public float timeout = 0.25f, winTimeout = 0.1f;

    public RailwayTrainModel currentModel { get; private set; }

    public void InitWithModel(RailwayTrainModel model)
    {
        currentModel = model;
        AnimationEventApplyFront();
        AnimationEventApplyBack();
    }

    public AsyncChain SetModel(RailwayTrainModel model)
    {
        currentModel = model;
        return Play(rollTrigger, timeout);
    }

    public AsyncChain Win() => Play(winTrigger, winTimeout);

    public void AnimationEventApplyFront() => front.Sprite = currentModel.sprite;

    public void AnimationEventApplyBack() => back.Sprite = currentModel.sprite;

    private AsyncChain Play(string trigger, float seconds) => Planner.Chain(Object).AddAction(animator.Trigger, trigger).AddTimeout(seconds);
}
