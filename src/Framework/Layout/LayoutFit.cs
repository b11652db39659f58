namespace Quarn.Controls.Layout;

/// <summary>Shrinks all that stands in it until as much fits in as it needs, in a menu whose pictures don't shrink with a narrow window.</summary>
public class LayoutFit : LayoutRect
{
    [FromScene] private Vector2 _needs = new(1920, 1080);

    /// <summary>1 where there is room enough.</summary>
    public float Fit { get; private set; } = 1;

    public override void BuildLayout(ILayoutRect parent, BuildLayoutArgs args)
    {
        base.BuildLayout(parent, args);
        var room = GetRectInfo().Size / (args.AnchorsScale * _needs);
        Fit = MathF.Min(1, MathF.Min(room.X, room.Y));
    }
}
