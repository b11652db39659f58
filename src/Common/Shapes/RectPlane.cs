namespace Velko.Shapes;

/// <summary>A rectangle between two corners.</summary>
public sealed record RectPlane(Vector3 leftBottom, Vector3 rightTop)
{
    public Vector3 leftTop => leftBottom with { Y = rightTop.Y };

    public Vector3 rightBottom => rightTop with { Y = leftBottom.Y };

    public float width => MathF.Abs(leftBottom.X - rightTop.X);

    public float height => MathF.Abs(leftBottom.Y - rightTop.Y);
}
