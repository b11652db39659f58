using Quarn.Controls.Layout;

namespace Zuraverov.UI.HomeMap;

public enum HomeMapPointState { Locked, Unlocked }

/// <summary>A room on the plan of the house, with the thing that everybody knows it by.</summary>
public sealed class HomeMapPointController : Component
{
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private Animator _animator;
    [FromScene] private LayoutRect _rect;
    [FromScene] private SceneObject _thing;

    /// <summary>Of its thing, for the hand.</summary>
    [FromScene] public SceneObject middle;

    /// <summary>The floor, the lowest is 0.</summary>
    [FromScene] public int stage;

    /// <summary>Where the camera stands to see the room.</summary>
    [FromScene] public float positionOnStage;

    public event Action<HomeMapPointController>? onClick;

    /// <summary>Locked, it isn't seen and takes no taps.</summary>
    public HomeMapPointState state
    {
        get;
        set
        {
            field = value;
            _thing.Active = value == HomeMapPointState.Unlocked;
        }
    } = HomeMapPointState.Unlocked;

    /// <summary>Where its thing stands, in pixels of the plan.</summary>
    public float ThingX => _rect.AlignPosition.X + _thing.LocalPosition.X * 70;

    /// <summary>Its middle and how wide it is, in pixels of the plan.</summary>
    public float X => _rect.AlignPosition.X;

    public float Width => _rect.Size.X;

    /// <summary>How far outside it something lies; 0 inside.</summary>
    public float Beyond(float x) => MathF.Max(0, MathF.Abs(x - X) - Width / 2);

    /// <summary>It hops, as if it wanted to be chosen.</summary>
    public void PlayAnim() => _animator.Trigger("Start");

    protected override void OnCreated() => _pointerEvents.Click += _ =>
    {
        if (state == HomeMapPointState.Unlocked)
            onClick?.Invoke(this);
    };
}
