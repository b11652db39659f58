namespace Quarn.Bootstrap.Dialogs.Parental.Data;

/// <summary>A question with one right answer.</summary>
public sealed class ParentalQuestion
{
    [FromScene] private string _question = "";
    [FromScene] private ParentalAnswer[] _answers = [];

    public ParentalQuestion() { }

    public ParentalQuestion(string question, params ParentalAnswer[] answers) => (_question, _answers) = (question, answers);

    public string Question => _question;

    public ParentalAnswer[] Answers => _answers;

    public bool IsCorrect(string? answer) => !string.IsNullOrEmpty(answer) && _answers.First(it => it.Answer == answer).IsCorrect;
}
