using MiniGames.Games.Hexagons.Difficulty;

namespace MiniGames.Games.Hexagons;

/// <summary>Which letters are played with in the present language.</summary>
public sealed class HexagonsConfigsProvider : Component
{
    [FromScene] private HexagonsLocalizationConfigsSet[] _localizationSets = [];

    public IReadOnlyList<HexagonsDifficultyModel> CurrentDifficultyModels { get; private set; } = [];

    public CharsOrder CurrentCharsOrder { get; private set; } = new("");

    public string CurrentCharSet { get; private set; } = "";

    public void Initialize()
    {
        var set = Array.Find(_localizationSets, it => it.Language == Terms.Language);
        if (set == null)
        {
            // Other letters are better than no game.
            Log.Error($"Cant find char set for language {Terms.Language}", this);
            set = _localizationSets[0];
        }
        (CurrentCharsOrder, CurrentDifficultyModels, CurrentCharSet) = (set.CharsOrder, set.DifficultyModels, set.CharSet);
    }
}
