using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Controls.Layout;
using Utils.UI;

namespace Tests.Game.Common.Interface;

public class InterfaceExampleTests
{
    private static InterfaceExample Example => Scenes.Find<InterfaceExample>()!;

    private static LayoutScroll Scroll => Scenes.Find<LayoutScroll>()!;

    [TestCase("Ask", "Question/Yes", "Ok")]
    [TestCase("Ask", "Question/No", "Cancel")]
    [TestCase("Message", "MessageDialog/Close", "Cancel")]
    [TestCase("Parents", "ParentalDialog/Close", "Close")]
    public void TenFastTapsAnswerOnce(string button, string answer, string expected)
    {
        using var play = Play.Scene("InterfaceExample");
        play.Tap(button);
        play.Wait(0.6f);

        Robot.Press(answer);
        var place = Pointers.Down[0].Position;
        Robot.Lift();
        for (int i = 0; i < 9; i++)
            TapAt(place);

        play.Until(() => Example.Answer == expected);
        play.Wait(1);
        play.Tap(button);
        play.Wait(0.6f);
        play.Tap(answer);
        Assert.That(Example.Answer, Is.EqualTo(expected), "the dialog opens and answers again");
    }

    [Test]
    public void AChildWhoTapsAllAnswersDoesNotPassForAGrownUp()
    {
        using var play = Play.Scene("InterfaceExample");
        play.Tap("Parents");
        play.Wait(1);
        var answers = Answers();
        string right = answers.First(answer => answer.IsCorrect).Answer;
        string first = Question();

        Robot.Tap($"Answers/{answers.First(answer => !answer.IsCorrect).Answer}");
        TapAll(answers.Count);
        play.Wait(0.3f);
        Assert.That(Example.Answer, Is.Empty);
        Assert.That(Question(), Is.Not.EqualTo(first), "another question each time");

        play.Wait(1.5f);
        play.Tap($"Answers/{Answers().First(answer => answer.IsCorrect).Answer}");
        play.Until(() => Example.Answer == "Success");

        void TapAll(int count)
        {
            // Where the buttons of the old question still shrink.
            foreach (var view in Scenes.FindAll<ParentalDialogAnswerView>().Take(count))
                TapAt(Camera.Main!.ToScreen(view.Object.Position));
        }
    }

    [Test]
    public void APressShowsAtOnceAndClicks()
    {
        using var play = Play.Scene("InterfaceExample");
        play.Wait(0.5f);
        var button = Sight.Find("Load")!;
        var face = Sight.Find("Load/Art/Face")!;
        float rest = face.LocalPosition.Y;

        Robot.Press("Load");
        play.Wait(0.1f);
        Assert.That(face.LocalPosition.Y, Is.LessThan(rest - 0.05f), "the face has sunk");
        Assert.That(button.LocalScale.X, Is.GreaterThan(1.05f), "the button has grown");

        Robot.Lift();
        Assert.That(button.FindUp<LayoutSystem>()!.Object.Get<Speaker>()!.IsPlaying, "it clicks");
        play.Wait(0.5f);
        Assert.That(face.LocalPosition.Y, Is.EqualTo(rest).Within(1e-3));
        Assert.That(button.LocalScale.X, Is.EqualTo(1).Within(1e-3));
    }

    [Test]
    public void OneFingerScrollsASecondChangesNothing()
    {
        using var play = Play.Scene("InterfaceExample");
        play.Wait(0.5f);

        Robot.Press("Socks");
        Robot.MoveTo("Ask");
        float dragged = Scroll.ScrollPosition;
        Assert.That(dragged, Is.LessThan(-700), "the cards follow the finger");

        Robot.Press("Watermelon", finger: 1);
        Robot.MoveTo("Message", finger: 1);
        Robot.Lift(finger: 1);
        Assert.That(Scroll.ScrollPosition, Is.EqualTo(dragged).Within(1));
        Robot.Lift();

        // Far beyond the end: it springs back to where the last card is seen whole.
        Scroll.ScrollPosition = -9000;
        play.Wait(2);
        Assert.That(Scroll.ScrollPosition, Is.EqualTo(Scroll.ParentSize!.Value.X - 5030).Within(1));
        play.Tap("Left");
        play.Wait(1);
        Assert.That(Scroll.ScrollPosition, Is.EqualTo(Scroll.ParentSize!.Value.X - 5030 + 2000).Within(1));
    }

    [TestCase(640, 480)]
    [TestCase(1120, 480)]
    public void AResizedWindowKeepsTheSceneAndAllInReach(int width, int height)
    {
        using var play = Play.Scene("InterfaceExample", "ru");
        play.Tap("Ask");
        play.Wait(0.5f);

        Window.Resize(width, height);
        play.Wait(0.2f);
        play.Tap("Question/Yes");
        play.Until(() => Example.Answer == "Ok");

        foreach (string name in new[] { "Ask", "Message", "Parents", "Load", "Left", "Right" })
        {
            var rect = Sight.Find(name)!.Get<LayoutRect>()!.GetRectInfo();
            var (low, high) = (Camera.Main!.ToView(rect.GetWorldAlignPoint(Vector2.Zero)), Camera.Main!.ToView(rect.GetWorldAlignPoint(Vector2.One)));
            Assert.That(low.X > 0 && low.Y > 0 && high.X < 1 && high.Y < 1, $"{name} is seen whole");
        }
    }

    private static List<Quarn.Bootstrap.Dialogs.Parental.Data.ParentalAnswer> Answers() =>
        [.. Scenes.FindAll<ParentalDialogAnswerView>().Select(view => view.ParentalAnswer)];

    private static string Question() => Sight.Find("Sum/Question")!.Get<Text>()!.Value;

    private static void TapAt(Vector3 place) => TapAt(new Vector2(place.X, place.Y));

    private static void TapAt(Vector2 place)
    {
        Fingers.Down(0, place);
        Robot.Wait(0.02f);
        Fingers.Up(0);
        Robot.Wait(0.02f);
    }
}
