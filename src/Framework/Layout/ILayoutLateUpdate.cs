namespace Quarn.Controls.Layout;

/// <summary>A component that moves layout parts after each layout and asks for another one through `result`.</summary>
public interface ILayoutLateUpdate
{
    void LayoutLateUpdate(ILayoutRect parent, LateUpdateLayoutArgs args, LayoutUpdateResult result);
}
