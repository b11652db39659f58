namespace Quarn.Controls.Layout;

public interface ILayoutFixedUpdate
{
    void LayoutFixedUpdate(ILayoutRect parent, FixedUpdateLayoutArgs args);
}
