using MiniGames.Games.Hexagons.Difficulty;

namespace MiniGames.Games.Hexagons;

/// <summary>The alphabet of a language, and the way through it.</summary>
public sealed class HexagonsLocalizationConfigsSet : Asset
{
    [FromScene] private string _language = "";
    [FromScene] private string _order = "";
    [FromScene] private HexagonsDifficultyModel[] _difficultyModels = [];

    /// <summary>What the help shows.</summary>
    [FromScene] private string _charSet = "";

    public string Language => _language;

    public CharsOrder CharsOrder => new(_order);

    /// <summary>From easy to hard.</summary>
    public IReadOnlyList<HexagonsDifficultyModel> DifficultyModels => _difficultyModels;

    public string CharSet => _charSet;
}
