using Quarn.Controls.Layout;

namespace Zuraverov.UI.HomeMap;

/// <summary>A room on the plan of the house, with the thing that everybody knows it by.</summary>
public sealed class HomeMapPointController : Component
{
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private Animator _animator;

    /// <summary>The floor, the lowest is 0.</summary>
    [FromScene] public int stage;

    /// <summary>Where the camera stands to see the room.</summary>
    [FromScene] public float positionOnStage;

    public event Action<HomeMapPointController>? onClick;

    /// <summary>It hops, as if it wanted to be chosen.</summary>
    public void PlayAnim() => _animator.Trigger("Start");

    protected override void OnCreated() => _pointerEvents.Click += _ => onClick?.Invoke(this);
}
