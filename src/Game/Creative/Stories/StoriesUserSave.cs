using Quarn.Storage.UserModel;
using QuarnUser;

namespace CreativeGames.Games.Stories;

public sealed class StoriesUserModel : UserModel
{
    public float menuScrollPosition;
}

/// <summary>Where the child was among the stories.</summary>
public sealed class StoriesUserSave : QuarnUserModel<StoriesUserModel>;
