namespace Quarn.Storage.UserModel;

/// <summary>Decides which reset of progress clears a record.</summary>
public enum QuarnUserModelType
{
    None = 0,
    Default = 1,
    Settings = 2,
    Reward = 4,
}
