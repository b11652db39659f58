using MetaGame.MiniGames;
using RodIroze.Games.Examples.Flowers;
using RodIroze.Games.Examples;

namespace Tests.Game.Learning;

public class ExamplesTests
{
    [TestCase("3+?4=7", "Board/B", 7)]
    [TestCase("?9-5=4", "Board/A", 9)]
    [TestCase("6-6=?0", "Board/C", 6)]
    public void AWrongNumberComesBackAndTheRightOneEndsTheRound(string task, string gap, int flowers)
    {
        using var round = Play.Round("Examples", task);
        // Long enough for every hint, also where no flower is left to give one.
        round.Wait(6);
        Assert.That(Scenes.FindAll<Flower>(), Has.Count.EqualTo(flowers));
        Assert.That(Scenes.FindAll<AnswerBlock>().Select(answer => answer.Number.Text), Is.Unique);
        var right = Scenes.Find<EquationAnswers>()!.GetCorrectAnswer();
        var wrong = Scenes.FindAll<AnswerBlock>().First(answer => answer != right);

        round.Drag(PathOf(wrong), gap);
        round.Wait(0.5f);
        Assert.That(wrong.Number.Object.LocalPosition, Is.EqualTo(Vector3.Zero));
        round.Drag(PathOf(right), gap);

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [Test]
    public void ASecondFingerNeitherTakesNorHandsInAnotherNumber()
    {
        using var round = Play.Round("Examples", "3+?4=7");
        round.Wait(3);
        var right = Scenes.Find<EquationAnswers>()!.GetCorrectAnswer();
        var wrong = Scenes.FindAll<AnswerBlock>().First(answer => answer != right);
        Robot.Press(PathOf(right));
        Robot.Press(PathOf(wrong), finger: 1);
        Robot.MoveTo("Panda");
        Robot.MoveTo("Board/B", finger: 1);
        Robot.Lift(finger: 1);
        round.Wait(0.2f);
        Assert.That(Scenes.Find<EquationWindow>()!.GetInteractableFrame(), Is.Not.Null);

        Robot.MoveTo("Board/B");
        Robot.Lift();

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [Test]
    public void FlowersThatAreLeftAreCountedOnceEach()
    {
        using var round = Play.Round("Examples", "5-2=?3");
        round.Wait(5);
        foreach (string flower in new[] { "full1", "full1", "full4", "full0" })
            round.Tap(flower);

        Assert.That(Numbers(), Is.EqualTo(new[] { "number0 2", "number1 1" }), "those taken away don't count");
        round.Wait(6);
        round.Tap("full2");
        Assert.That(Numbers(), Is.EqualTo(new[] { "number2 1" }), "after a pause counting starts again");

        static IEnumerable<string> Numbers() => Scenes.FindAll<CountNumber>()
            .Where(number => number.Object.Get<Animator>()!.Get<bool>("Show")).Select(number => $"{number.Object.Name} {number.Object.Find<Text>()!.Value}").Order();
    }

    [Test]
    public void EveryExampleIsSpoken()
    {
        foreach (string text in Tables.Read().Rounds("Examples"))
        {
            var task = new ExamplesTask();
            task.Setup(text);
            string[] board = [task.Equation.NumberA, task.Equation.Operator.Replace('-', '−'), task.Equation.NumberB, "=", task.Equation.Answer];
            var lines = board.Select(part => ExampleVoice.LineOf(part)).Append(ExampleVoice.LineOf(board)).ToList();
            board[2 * task.CorrectIndex] = "";
            foreach (string line in lines.Append(ExampleVoice.LineOf(board)).Select(line => line.Name))
                Assert.That(Assets.Has<Sound>($"voices/ru/{line}") && Assets.Has<Sound>($"voices/en/{line}"), line);
        }
    }

    private static string PathOf(AnswerBlock answer) => $"Answers/{answer.Object.Name}/Number";
}
