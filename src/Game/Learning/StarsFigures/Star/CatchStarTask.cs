namespace RodIroze.Games.StarsFigures.Star;

/// <summary>Which stars come in this round, which of them are right, and how many are caught.</summary>
public sealed class CatchStarTask
{
    private WantedQueue _texts = new([""], "");

    /// <summary>Empty when every star is right.</summary>
    public string CorrectText { get; private set; } = "";

    public int Progress { get; private set; }

    public int ProgressMax { get; private set; } = 11;

    public void Setup(string[] texts, string correctText, int progressMax)
    {
        _texts = new WantedQueue(texts, correctText);
        CorrectText = correctText;
        ProgressMax = progressMax;
    }

    public string DequeueText() => _texts.Dequeue();

    public bool IsCorrect(string text) => text == CorrectText;

    public void IncrementProgress() => Progress = Math.Min(Progress + 1, ProgressMax);

    public bool IsComplete() => Progress >= ProgressMax;
}
