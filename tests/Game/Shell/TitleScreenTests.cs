using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.App;
using StartScene;

namespace Tests.Shell;

public class TitleScreenTests
{
    private readonly List<string> _opened = [];

    [Test]
    public void InRussianItOffersAGameOnceADayUntilItsPageWasSeen()
    {
        using var play = Play.Scene("StartScene", "ru", NamePage);
        play.Wait(4);
        Assert.That((Sight.Free("Corner/Icon"), Sight.Free("Dialog/Exit")), Is.EqualTo(((Vector2?)null, (Vector2?)null)), "not before the first game");
        play.Tap("Title/Play");
        play.Until(() => Scenes.Active == "GamesStart" && Pointers.Enabled);

        play.Restart("StartScene", NamePage);
        play.Tap("Dialog/Exit");
        play.Restart("StartScene", NamePage);
        play.Until(() => Sight.Free("Corner/Icon") != null);
        play.Wait(3);
        Assert.That(Sight.Free("Dialog/Exit"), Is.Null, "a second time on this day");
        Terms.Code = "en";
        play.Wait(1);
        Assert.That(Sight.Free("Corner/Icon"), Is.Null);
        Terms.Code = "ru";
        play.Until(() => Sight.Free("Corner/Icon") != null);

        play.Tap("Corner/Icon");
        play.Tap("Dialog/Bar/Link");
        play.Wait(1);
        play.Tap("ParentalDialog/Close");
        // For a child it stays.
        play.Tap("Dialog/Bar/Link");
        play.Wait(1);
        play.Tap("Answers/" + Scenes.FindAll<ParentalDialogAnswerView>().Find(view => view.ParentalAnswer.IsCorrect)!.Object.Name);
        play.Wait(2);
        Assert.That((_opened.Single(), Sight.Free("Corner/Icon")), Is.EqualTo(("https://example.org/moon-post", (Vector2?)null)));
    }

    [Test]
    public void ItCanLeadRightIntoAMiniGame()
    {
        using var play = Play.Scene("StartScene", loaded: () => Set(Scenes.Find<StartSceneController>()!, "nextScene", "MemoryCave"));
        play.Tap("Title/Play");
        play.Until(() => Scenes.Active == "MemoryCave" && Pointers.Enabled);
    }

    private static void Set(object it, string field, object value) => Members.Of(it.GetType())[field].Set(it, value);

    private void NamePage()
    {
        Device.Opener = page => { _opened.Add(page); return true; };
        var link = new CrosspromoPlatformLink();
        Set(link, "platform", QuarnPlatformExtension.GetCurrentPlatform());
        Set(link, "link", "https://example.org/moon-post");
        Set(Assets.Get<PromoConfig>("Promo")!, "links", new[] { link });
    }
}
