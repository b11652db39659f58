namespace Quarn.Bootstrap.Dialogs.Parental.Data;

public sealed class ParentalAnswer
{
    [FromScene] private string _answer = "";
    [FromScene] private bool _isCorrect;

    public ParentalAnswer() { }

    public ParentalAnswer(string answer, bool isCorrect) => (_answer, _isCorrect) = (answer, isCorrect);

    public string Answer => _answer;

    public bool IsCorrect => _isCorrect;
}
