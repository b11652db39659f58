using Quarn.Localization;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>A picture that stars make: its name, written and spoken, and how many stars it needs.</summary>
public sealed class StarsFigureConfig : Asset
{
    [FromScene] private string _id = "";
    [FromScene] private Term _localizedTitle;
    [FromScene] private LocalizedObject _localizedAudio = new();
    [FromScene] private LocalizedObject _localizedQuestion = new();
    [FromScene] private int _starsCount;

    public string Id => _id;

    public string Title => _localizedTitle.Text ?? "";

    public LocalizedObject Audio => _localizedAudio;

    /// <summary>"Where is the fish?"</summary>
    public LocalizedObject Question => _localizedQuestion;

    public int StarsCount => _starsCount;
}
