using System.Globalization;

namespace RodIroze.Games.ComparingNumbers;

/// <summary>What is compared in this round, and the sign that is right.</summary>
public sealed class ComparingNumbersTask
{
    private string _leftNumber = "", _rightNumber = "";

    public string CorrectText { get; private set; } = "";

    public int LeftNumber => Number(_leftNumber);

    public int RightNumber => Number(_rightNumber);

    public void Setup(string texts, string correct)
    {
        CorrectText = correct;
        string[] numbers = texts.Split('<', '>', '=');
        (_leftNumber, _rightNumber) = (numbers[0], numbers.ElementAtOrDefault(1) ?? "");
    }

    public bool IsCorrect(string text) => CorrectText == text;

    private static int Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
