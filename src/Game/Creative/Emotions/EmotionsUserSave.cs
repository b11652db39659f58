using Quarn.Storage.UserModel;
using QuarnUser;

namespace CreativeGames.Games.Emotions;

/// <summary>The friends at the mirrors, as the child has made them up.</summary>
public sealed class EmotionsUserModel : UserModel
{
    [Saved] private List<CharacterSettings> _characters = [.. Enumerable.Range(0, 5).Select(id => new CharacterSettings(id))];
    [Saved] private int _selectedIndex;

    public List<CharacterSettings> Characters => _characters;

    public int SelectedIndex
    {
        get => _selectedIndex;
        set => _selectedIndex = value;
    }
}

public sealed class EmotionsUserSave : QuarnUserModel<EmotionsUserModel>;
