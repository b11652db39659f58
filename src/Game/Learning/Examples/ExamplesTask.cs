using System.Globalization;

namespace RodIroze.Games.Examples;

/// <summary>The example of this round, and which of its numbers is missing.</summary>
public sealed class ExamplesTask
{
    private string _correctText = "";

    public int CorrectValue { get; private set; }

    /// <summary>0 and 1: one of the numbers before the equal sign; 2: the result.</summary>
    public int CorrectIndex { get; private set; } = -1;

    public Equation Equation { get; private set; } = new("", "", "", "");

    /// <summary>Reads texts like 3+?4=7.</summary>
    public void Setup(string texts)
    {
        string[] numbers = texts.Split(['+', '-', '='], StringSplitOptions.RemoveEmptyEntries);
        CorrectIndex = Array.FindLastIndex(numbers, number => number.StartsWith('?'));
        if (CorrectIndex < 0 || numbers.Length < 3)
            throw new FormatException($"'{texts}' is no example with a missing number, like 3+?4=7");
        _correctText = numbers[CorrectIndex] = numbers[CorrectIndex][1..];
        CorrectValue = int.Parse(_correctText, CultureInfo.InvariantCulture);
        Equation = new Equation(numbers[0], numbers[1], numbers[2], texts.Contains('+') ? "+" : "-");
    }

    public bool IsCorrect(string text) => text == _correctText;
}
