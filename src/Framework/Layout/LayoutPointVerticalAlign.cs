namespace Quarn.Controls.Layout;

public enum LayoutPointVerticalAlign
{
    None = 0,
    Top = 1,
    Bottom = 2,
}
