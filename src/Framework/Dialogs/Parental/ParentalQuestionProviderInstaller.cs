namespace Quarn.Bootstrap.Dialogs.Parental.Data;

public sealed class ParentalQuestionProviderInstaller : Installer
{
    [FromScene]
    private ParentalQuestion[] _parentalQuestions =
    [
        Ask("2 x 3 = ", "6", "5", "8", "4"),
        Ask("2 x 4 = ", "8", "6", "7", "9"),
        Ask("3 x 3 = ", "9", "6", "8", "7"),
        Ask("8 / 2 = ", "4", "2", "6", "3"),
        Ask("6 / 3 = ", "2", "3", "1", "4"),
    ];

    public override void InstallBindings() => Bind<IParentalQuestionProvider, ParentalQuestionProvider>((object)_parentalQuestions);

    private static ParentalQuestion Ask(string question, string right, params string[] wrong) =>
        new(question, [new(right, true), .. wrong.Select(answer => new ParentalAnswer(answer, false))]);
}
