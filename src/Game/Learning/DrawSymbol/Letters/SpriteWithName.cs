namespace RodIroze.Games.DrawSymbol;

/// <summary>A picture, the letters that it stands for, and its word. The word's one capital is the letter to show.</summary>
public sealed class SpriteWithName
{
    [FromScene] private Sprite _sprite;
    [FromScene] private string _name = "";
    [FromScene] private string _nameRu = "";
    [FromScene] private string _nameEn = "";
    [FromScene] private float _pictureScale = 1;

    public Sprite Sprite => _sprite;

    public string Name => _name;

    public string NameRu => _nameRu;

    public string NameEn => _nameEn;

    public float PictureScale => _pictureScale;

    public string LocalizedName => Terms.Code switch
    {
        "ru" => NameRu,
        "en" => NameEn,
        _ => "",
    };
}
