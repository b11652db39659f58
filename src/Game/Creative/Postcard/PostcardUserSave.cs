using Quarn.Storage.UserModel;
using QuarnUser;

namespace CreativeGames.Games.Postcard;

/// <summary>The eight cards with everything on them.</summary>
public sealed class PostcardUserModel : UserModel
{
    [Saved] private List<PostcardSettings> _postcards = [];
    [Saved] private int _selectedIndex;
    [Saved] private float _menuScrollPosition;

    public PostcardUserModel() => Complete();

    public List<PostcardSettings> Postcards => _postcards;

    public int SelectedIndex
    {
        get => _selectedIndex;
        set => _selectedIndex = value;
    }

    public float MenuScrollPosition
    {
        get => _menuScrollPosition;
        set => _menuScrollPosition = value;
    }

    /// <summary>A damaged save may hold fewer.</summary>
    internal void Complete()
    {
        for (int id = _postcards.Count; id < 8; id++)
            _postcards.Add(new PostcardSettings(id));
    }
}

public sealed class PostcardSettings
{
    [Saved] private int _id;
    [Saved] private int _cardId;
    [Saved] private List<PostcardElementSettings> _elements = [];

    public PostcardSettings()
    {
    }

    public PostcardSettings(int id) => _id = _cardId = id;

    public int Id => _id;

    public int CardId => _cardId;

    /// <summary>The first lies furthest back.</summary>
    public List<PostcardElementSettings> Elements => _elements;
}

/// <summary>One thing on a card.</summary>
public sealed class PostcardElementSettings
{
    [Saved] private int _index;
    [Saved] private Vector2 _position;

    public PostcardElementSettings()
    {
    }

    public PostcardElementSettings(int index, Vector2 position) => (_index, _position) = (index, position);

    /// <summary>Its place in the list of all things.</summary>
    public int Index => _index;

    public Vector2 Position => _position;
}

public sealed class PostcardUserSave : QuarnUserModel<PostcardUserModel>
{
    protected override void AfterLoad() => userData.Complete();
}
