namespace Quarn.Controls.Layout;

[Flags]
public enum LayoutRectAlign
{
    None = 0,
    Left = 1,
    Right = 2,
    Bottom = 4,
    Top = 8,
}
