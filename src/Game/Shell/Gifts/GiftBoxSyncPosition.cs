using Quarn.Controls.Layout;
using Quarn.Core;

namespace GamesStartScene;

/// <summary>The gift box comes along while the child wanders through the village: from its place on the ground to one that is always seen.</summary>
public sealed class GiftBoxSyncPosition : Component, ILayoutInit, ILayoutLateUpdate
{
    [FromScene] private LayoutRect _scrollArea;

    // Scroll positions between which it is on its way.
    [FromScene] private RangeFloat _scrollRange = new(-525, -73);
    [FromScene] private SceneObject _minAnchor;
    [FromScene] private SceneObject _maxAnchor;
    [FromScene] private LayoutRect _gift;

    public void LayoutInit(ILayoutRect parent, InitLayoutArgs args) { }

    public void LayoutLateUpdate(ILayoutRect parent, LateUpdateLayoutArgs args, LayoutUpdateResult result)
    {
        float share = Math.Clamp(_scrollRange.UnLerp(_scrollArea.AlignPosition.X), 0, 1);
        var place = Vector3.Lerp(_minAnchor.Position, _maxAnchor.Position, share);
        place.X = MathF.Max(place.X, _minAnchor.Position.X);
        var area = parent.GetRectInfo();
        var way = place - area.Position;
        var before = _gift.AlignPosition;
        _gift.AlignPosition = new Vector3(Vector3.Dot(way, area.AxisX), Vector3.Dot(way, area.AxisY), Vector3.Dot(way, area.AxisZ)) / args.Scale;
        if (!Calc.Same(before, _gift.AlignPosition))
            result.ForceUpdateSystem();
    }
}
