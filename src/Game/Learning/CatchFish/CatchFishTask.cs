using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.CatchFish;

/// <summary>Which fish come in this round, which of them are right, and how many are caught.</summary>
public sealed class CatchFishTask
{
    private WantedQueue _texts = new([""], "");

    /// <summary>Empty when the colour decides.</summary>
    public string CorrectText { get; private set; } = "";

    /// <summary>Empty when the text decides.</summary>
    public string Color { get; private set; } = "";

    public string Wanted => Color != "" ? Color : CorrectText;

    /// <summary>The looks that come; none: all that fit.</summary>
    public IReadOnlyList<string> ViewIds { get; private set; } = [];

    public int Progress { get; private set; }

    public int ProgressMax { get; private set; } = 11;

    public bool IsComplete => Progress >= ProgressMax;

    public void Setup(string[] texts, string correctText, int progressMax, string color, params IReadOnlyList<string> viewIds)
    {
        _texts = new WantedQueue(texts, correctText);
        (CorrectText, ProgressMax, Color, ViewIds) = (correctText, progressMax, color, viewIds);
    }

    public string DequeueText() => _texts.Dequeue();

    public bool IsCorrect(string text) => text == CorrectText;

    public bool IsColorCorrect(string color) => color == Color;

    public void IncrementProgress() => Progress = Math.Min(Progress + 1, ProgressMax);
}
