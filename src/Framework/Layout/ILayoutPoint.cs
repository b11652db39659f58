namespace Quarn.Controls.Layout;

/// <summary>A component that places its object in the nearest rectangle above it, each frame.</summary>
public interface ILayoutPoint
{
    void InitLayout(ILayoutRect parent);

    void BuildLayout(ILayoutRect parent, BuildLayoutArgs args);
}
