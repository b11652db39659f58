using Quarn.Dialogs;

namespace Tests.Framework.GameDialogs;

public class DialogBehaviourTests
{
    private const string Scene = """
        objects:
          Dialog: { Question: { asyncHide: true }, Animator: { machine: dialog } }
        """;

    [Test]
    public void ADialogThatIsAskedAgainOnItsWayOutAnswersBoth()
    {
        using var files = new DataFolder().With("Asking.scene.yaml", Scene);
        using var play = Play.Alone("Asking");
        var dialog = Scenes.Find<Question>()!;

        var first = dialog.ShowDialog(1);
        play.Wait(0.5f);
        dialog.Answer("one");
        play.Wait(0.05f);
        Assert.That(first.IsCompleted, Is.False, "it still hides");
        var second = dialog.ShowDialog(2);
        play.Wait(1);
        dialog.Answer("two");
        play.Wait(1);

        Assert.That((first.GetResult(), second.GetResult()), Is.EqualTo(("one", "two")));
    }

    private sealed class Question : DialogBehaviour<string, int>
    {
        public void Answer(string answer) => Complete(answer);
    }
}
