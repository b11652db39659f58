namespace Quarn.Controls.Layout;

/// <summary>A rectangle in which things are placed: a LayoutRect or the whole screen.</summary>
public interface ILayoutRect
{
    /// <summary>In reference pixels; of the whole screen in the world.</summary>
    Vector2 Size { get; }

    LayoutRectInfo GetRectInfo();

    /// <summary>Of the screen also what lies outside its safe area.</summary>
    LayoutRectInfo GetVisibleRectInfo();
}
