using Quarn.Storage.UserModel;

namespace CreativeGames.Games.Coloring.UserData;

public sealed class ColoringUserModel
{
    /// <summary>The hall in which the child was last.</summary>
    [Saved] public string SelectedTheme = "";
}

public sealed class ColoringUserSave : QuarnUserModel<ColoringUserModel>
{
    /// <summary>With all paintings, as cards and vases go too.</summary>
    public override void ResetData()
    {
        base.ResetData();
        SavedPainting.DeleteAll();
    }
}
