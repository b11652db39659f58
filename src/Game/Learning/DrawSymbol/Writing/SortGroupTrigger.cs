namespace Quarn.Game.LearnWrite;

/// <summary>Lifts its object over its neighbours while it is switched on.</summary>
[Needs(typeof(SortGroup))]
public sealed class SortGroupTrigger : Component
{
    [FromScene] private int _enabledOrder = 5;
    [FromScene] private int _disableOrder = 4;

    protected override void OnEnabled() => Object.Get<SortGroup>()!.Order = _enabledOrder;

    protected override void OnDisabled() => Object.Get<SortGroup>()?.Order = _disableOrder;
}
