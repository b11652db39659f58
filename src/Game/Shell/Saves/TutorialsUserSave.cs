using Quarn.Storage.UserModel;

namespace MetaGame;

/// <summary>The scenes whose helping hands the child no longer needs.</summary>
public sealed class TutorialsUserSave : QuarnUserModel<TutorialsUserSaveData>
{
    public List<string> PassedTutorials => userData.passedTutorials;

    /// <summary>Passed in the game that is being played; never stored.</summary>
    public List<string> CachedTutorials { get; } = [];
}
