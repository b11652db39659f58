namespace Zuraverov.Config;

[Flags]
public enum ZuraVerovItemStatus
{
    None = 0,
    Owned = 1,
    Rewarded = 2,
    Received = 4,
}
