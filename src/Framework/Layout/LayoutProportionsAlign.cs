namespace Quarn.Controls.Layout;

/// <summary>A place that holds for screens of one shape.</summary>
public class LayoutProportionsAlign
{
    [FromScene] private Vector2 _proportions = new(16, 9);
    [FromScene] private Vector3 _alignPosition;

    public Vector2 Proportions => _proportions;

    public Vector2 AlignPosition => new(_alignPosition.X, _alignPosition.Y);

    public float Aspect => _proportions.X / _proportions.Y;
}
