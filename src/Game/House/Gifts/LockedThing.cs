using Utils.Motions.Core.PointClick;

namespace Zuraverov.Config;

/// <summary>Lies over a thing that isn't won yet and takes its taps.</summary>
public sealed class LockedThing : Component
{
    private const float Finger = 1.2f;

    [FromScene] public MotionEntryPointClick entry;
    [FromScene] private Collider _collider;
    [FromScene] private SceneObject _gift;

    /// <summary>Covers what is seen, and small things a little more.</summary>
    public void Cover(Bounds seen)
    {
        Object.Position = seen.Center;
        _collider.Size = new Vector3(MathF.Max(seen.Size.X, Finger), MathF.Max(seen.Size.Y, Finger), 0.3f);
    }

    public void ShowGift(bool value) => _gift.Active = value;
}
