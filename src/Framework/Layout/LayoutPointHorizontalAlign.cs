namespace Quarn.Controls.Layout;

public enum LayoutPointHorizontalAlign
{
    None = 0,
    Left = 1,
    Right = 2,
}
