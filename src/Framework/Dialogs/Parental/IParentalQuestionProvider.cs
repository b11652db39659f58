namespace Quarn.Bootstrap.Dialogs.Parental.Data;

public interface IParentalQuestionProvider
{
    ParentalQuestion GetParentalQuestion();
}
