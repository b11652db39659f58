namespace Quarn.Controls.Layout;

/// <summary>What the late updates of a node ask for. The object is used again in each frame.</summary>
public sealed class LayoutUpdateResult
{
    public LayoutUpdateStatus Status { get; set; }

    public void Clear() => Status = LayoutUpdateStatus.None;

    /// <summary>Places everything below the node again in this frame.</summary>
    public void ForceUpdateLayout() => Status |= LayoutUpdateStatus.UpdateLayout;

    /// <summary>Measures the screen and places everything again in this frame: for whoever has moved the camera.</summary>
    public void ForceUpdateSystem() => Status |= LayoutUpdateStatus.UpdateSystem;
}
