namespace Quarn.Controls;

/// <summary>What the last frame cost: visits of controls and calls of what belongs to them.</summary>
public sealed class ControlsSystemStatistics
{
    public int UpdateControlState { get; internal set; }

    public int UpdateControlBlend { get; internal set; }

    public int UpdateVisibleCount { get; internal set; }

    public int UpdateInteractiveCount { get; internal set; }

    public int UpdateBlendCount { get; internal set; }

    public void Clear() =>
        UpdateControlState = UpdateControlBlend = UpdateVisibleCount = UpdateInteractiveCount = UpdateBlendCount = 0;
}
