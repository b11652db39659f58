namespace Quarn.Controls.Layout;

[Flags]
public enum LayoutUpdateStatus
{
    None = 0,
    UpdateLayout = 2,
    UpdateSystem = 4,
}
