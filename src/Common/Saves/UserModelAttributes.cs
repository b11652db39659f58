namespace QuarnUser;

[Flags]
public enum UserModelAttributes
{
    None = 0,
    LoadOnAwake = 1,
    SaveOnDestroy = 2,
    SaveOnPause = 4,
}
