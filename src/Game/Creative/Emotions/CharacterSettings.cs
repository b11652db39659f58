namespace CreativeGames.Games.Emotions;

/// <summary>What a friend in the mirror wears. -1 is what it looks like by itself.</summary>
public sealed class CharacterSettings
{
    [Saved] private int _id;
    [Saved] private int _hair = -1;
    [Saved] private int _mouth = -1;
    [Saved] private int _eyes = -1;
    [Saved] private int _cloth = -1;
    [Saved] private int _effect = -1;

    public CharacterSettings()
    {
    }

    public CharacterSettings(int id) => _id = id;

    public int Id => _id;

    public int Hair => _hair;

    public int Mouth => _mouth;

    public int Eyes => _eyes;

    public int Cloth => _cloth;

    public int Effect => _effect;

    public int this[EmotionsMenuPage part]
    {
        get => Field(part);
        set => Field(part) = value;
    }

    private ref int Field(EmotionsMenuPage part)
    {
        switch (part)
        {
            case EmotionsMenuPage.Hair: return ref _hair;
            case EmotionsMenuPage.Cloth: return ref _cloth;
            case EmotionsMenuPage.Eyes: return ref _eyes;
            case EmotionsMenuPage.Mouth: return ref _mouth;
            default: return ref _effect;
        }
    }
}
