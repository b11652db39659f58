namespace Quarn.Controls.Layout;

/// <summary>A component that sizes its object with the screen, each frame.</summary>
public interface ILayoutScale
{
    void InitLayout(ILayoutRect parent);

    void BuildLayoutScale(ILayoutRect parent, BuildLayoutScaleArgs args);
}
