using Utils.Motions.Core;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;

namespace Zuraverov.Tutorials.Context;

/// <summary>Shows how one thing is played with. Once the child has done it, the hint is never shown again.</summary>
public abstract class ContextTutorial : Component, ITutorialState
{
    [FromScene] private int _showCount = 1;

    public TutorialState tutorialState { get; set; } = new();

    public bool IsFinished => tutorialState.counter >= _showCount;

    /// <summary>What the hand touches.</summary>
    public abstract MotionEntry Entry { get; }

    /// <summary>All must be in view.</summary>
    protected abstract SceneObject[] Points { get; }

    public string GetId() => Object.Name;

    public virtual bool CanBeShown(Camera camera) => !IsFinished && Entry.isMotionAllowed && !Entry.isBusy && Array.TrueForAll(Points, point => IsSeen(camera, point));

    public abstract AsyncState Execute(VirtualFinger finger);

    private static bool IsSeen(Camera camera, SceneObject it)
    {
        var view = camera.ToView(it.Position);
        return view is { X: > 0.08f and < 0.92f, Y: > 0.05f and < 0.9f };
    }
}
