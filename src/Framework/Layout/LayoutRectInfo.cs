namespace Quarn.Controls.Layout;

/// <summary>A rectangle in the world. Position is the place of its pivot.</summary>
public struct LayoutRectInfo
{
    public Vector3 Position, AxisX, AxisY, AxisZ;
    public Vector2 Size, Pivot;

    public LayoutRectInfo(Vector3 position, Vector3 axisX, Vector3 axisY, Vector3 axisZ, Vector2 size, Vector2 pivot)
    {
        (Position, AxisX, AxisY, AxisZ) = (position, axisX, axisY, axisZ);
        (Size, Pivot) = (size, pivot);
    }

    public readonly float GetLocalLeft() => -Pivot.X * Size.X;

    public readonly float GetLocalRight() => (1 - Pivot.X) * Size.X;

    public readonly float GetLocalBot() => -Pivot.Y * Size.Y;

    public readonly float GetLocalTop() => (1 - Pivot.Y) * Size.Y;

    public readonly Vector3 GetWorldLeftAnchorPoint() => Position + AxisX * GetLocalLeft();

    public readonly Vector3 GetWorldRightAnchorPoint() => Position + AxisX * GetLocalRight();

    public readonly Vector3 GetWorldBotAnchorPoint() => Position + AxisY * GetLocalBot();

    public readonly Vector3 GetWorldTopAnchorPoint() => Position + AxisY * GetLocalTop();

    public readonly Vector2 GetLocalAlign(Vector2 align) => (align - Pivot) * Size;

    public readonly Vector2 GetLocalCenter() => GetLocalAlign(new Vector2(0.5f));

    public readonly Vector3 GetWorldAlignPoint(Vector2 align)
    {
        var local = GetLocalAlign(align);
        return Position + AxisX * local.X + AxisY * local.Y;
    }

    /// <summary>Whether the point lies over the rectangle or at most `excess` beside it, however far in front or behind.</summary>
    public readonly bool IncludeWorldPoint(Vector3 worldPoint, float excess)
    {
        var way = worldPoint - Position;
        float x = Vector3.Dot(way, AxisX), y = Vector3.Dot(way, AxisY);
        return x >= GetLocalLeft() - excess && x <= GetLocalRight() + excess && y >= GetLocalBot() - excess && y <= GetLocalTop() + excess;
    }

    /// <summary>The same rectangle with its edges moved inwards. The pivot stays at its place in the world.</summary>
    public readonly LayoutRectInfo ApplyAlignOffset(Vector2 minAlignOffset, Vector2 maxAlignOffset)
    {
        var min = -Pivot * Size + minAlignOffset;
        var max = (Vector2.One - Pivot) * Size - maxAlignOffset;
        return this with { Size = max - min, Pivot = -min / (max - min) };
    }
}
