namespace Quarn.Controls.Layout;

[Flags]
public enum SyncAxis
{
    None = 0,
    X = 1,
    Y = 2,
    Z = 4,
}
