using Quarn.Storage.UserModel;

namespace MetaGame;

/// <summary>Whether the parents have answered the question for a rating.</summary>
public sealed class RateUsWindowUserSave : QuarnUserModel<RateUsWindowUserModel>
{
    /// <summary>Nobody asks them again.</summary>
    public void SetRated()
    {
        userData.Rated = true;
        Save();
    }
}
