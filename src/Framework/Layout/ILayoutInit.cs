namespace Quarn.Controls.Layout;

/// <summary>A component that is told of every new build of the layout tree.</summary>
public interface ILayoutInit
{
    void LayoutInit(ILayoutRect parent, InitLayoutArgs args);
}
