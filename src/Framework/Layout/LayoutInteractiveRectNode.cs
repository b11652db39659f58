namespace Quarn.Controls.Layout;

/// <summary>A rectangle that takes taps or drags.</summary>
public sealed record LayoutInteractiveRectNode(SceneObject Transform, ILayoutRect Rect, LayoutRectEvents RectEvents)
{
    /// <summary>What is hidden, switched off or shrunk to nothing must not swallow taps.</summary>
    public bool IsInteractive() =>
        Rect.Exists() && RectEvents.IsLive && RectEvents.IsInteractive && LayoutUtils.ScaleBelow(Transform).X > 0.01f;

    public bool IncludeWorldPoint(Vector3 worldPosition, float scale, float excess)
    {
        bool isHit = Rect.GetRectInfo().IncludeWorldPoint(worldPosition, (RectEvents.InteractionExcess + excess) * scale);
        if (RectEvents.IsDebug)
            Log.Info($"{Transform.Scene}.IncludeWorldPoint = {isHit}");
        return isHit;
    }
}
