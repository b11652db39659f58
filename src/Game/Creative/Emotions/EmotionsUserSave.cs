using Quarn.Storage.UserModel;
using QuarnUser;

namespace CreativeGames.Games.Emotions;

/// <summary>The friends at the mirrors, as the child has made them up.</summary>
public sealed class EmotionsUserModel : UserModel
{
    [Saved] private List<CharacterSettings> _characters = [];
    [Saved] private int _selectedIndex;

    public EmotionsUserModel() => Complete();

    public List<CharacterSettings> Characters => _characters;

    public int SelectedIndex
    {
        get => _selectedIndex;
        set => _selectedIndex = value;
    }

    /// <summary>A damaged save may hold fewer.</summary>
    internal void Complete()
    {
        for (int id = _characters.Count; id < 5; id++)
            _characters.Add(new CharacterSettings(id));
    }
}

public sealed class EmotionsUserSave : QuarnUserModel<EmotionsUserModel>
{
    protected override void AfterLoad() => userData.Complete();
}
