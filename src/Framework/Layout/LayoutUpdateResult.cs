namespace Quarn.Controls.Layout;

/// <summary>What the late updates of a node ask for. The object is used again in each frame.</summary>
public sealed class LayoutUpdateResult
{
    public LayoutUpdateStatus Status { get; set; }

    // Not by HasFlag: hundreds of nodes ask in each frame, and it allocates until the runtime has seen enough of it.
    public bool WantsLayout => (Status & LayoutUpdateStatus.UpdateLayout) != 0;

    public bool WantsSystem => (Status & LayoutUpdateStatus.UpdateSystem) != 0;

    public void Clear() => Status = LayoutUpdateStatus.None;

    /// <summary>Places everything below the node again in this frame.</summary>
    public void ForceUpdateLayout() => Status |= LayoutUpdateStatus.UpdateLayout;

    /// <summary>Measures the screen and places everything again in this frame: for whoever has moved the camera.</summary>
    public void ForceUpdateSystem() => Status |= LayoutUpdateStatus.UpdateSystem;
}
