using MiniGames.Games.Hexagons.LevelsEditor;
using Quarn.Core;

namespace MiniGames.Games.Hexagons.Difficulty;

/// <summary>What a wrong tap does to the letters.</summary>
public enum WrongAnswerMode
{
    None = 0,
    ShuffleHexagons = 1,
    ShuffleLetters = 2,

    /// <summary>The tapped one turns grey.</summary>
    DisableSender = 3,
}

/// <summary>How a letter is asked for.</summary>
public sealed class HexagonTaskModel
{
    /// <summary>How many to choose from; the upper bound is never drawn.</summary>
    [FromScene] public RangeInteger lettersCount = new(3, 5);

    /// <summary>How far the answers may lie from the start.</summary>
    [FromScene] public int maxHexagonDistance = 10;
    [FromScene] public WrongAnswerMode failMode;

    /// <summary>Wrong answers are of these.</summary>
    [FromScene] public string charset = "А-Я";
    [FromScene] public LevelModel[] levels = [];

    public HexagonsTask CreateTask(CharsOrder charsOrder, char start)
    {
        char right = charsOrder.Next(start);
        var pool = charsOrder.Parse(charset);
        // The start already stands on the comb.
        pool.RemoveAll(letter => letter == right || letter == start);
        if (pool.Count == 0)
            throw new InvalidOperationException($"no wrong letters in '{charset}'");
        pool.Shuffle();
        var answers = new string[lettersCount.Random()];
        for (int i = 0; i < answers.Length; i++)
            answers[i] = pool[i % pool.Count].ToString();
        int correctIndex = Dice.Int(0, answers.Length);
        answers[correctIndex] = right.ToString();
        return new HexagonsTask
        {
            question = start.ToString(),
            answers = answers,
            correctIndex = correctIndex,
            failMode = failMode,
            maxHexagonDistance = maxHexagonDistance,
            levels = levels,
        };
    }
}

/// <summary>Which letter comes next?</summary>
public sealed class HexagonsTask
{
    public required string question;
    public required string[] answers;
    public required int correctIndex;
    public required WrongAnswerMode failMode;
    public required int maxHexagonDistance;
    public required LevelModel[] levels;

    /// <summary>Wrong taps until the right one shows itself; below 0: never.</summary>
    public int hintOnFails = -1;

    /// <summary>The hand shows the right one.</summary>
    public bool showTutor;

    public string correctAnswer => answers[correctIndex];
}
