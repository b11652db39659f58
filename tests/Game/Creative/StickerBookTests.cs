using CreativeGames.Games.StickerBook;
using MetaGame;

namespace Tests.Game.Creative;

public class StickerBookTests
{
    [Test]
    public void APastedStickerStaysInItsBook()
    {
        using var play = OpenBook("Animals", "Animals_01", "Animals_15", "Sea_02");
        Assert.That(Shown(), Is.EqualTo("0 / 20, 2 wait"));

        play.Drag("NewSticker", "Animals_02");
        play.Wait(0.5f);
        Assert.That(Shown(), Is.EqualTo("0 / 20, 2 wait"), "it returns from a wrong place");
        Robot.Press("NewSticker");
        Robot.Press("NewSticker", finger: 1);
        Robot.Lift(finger: 1);
        Robot.MoveTo("Animals_01");
        Robot.Lift();
        Assert.That(Shown(), Is.EqualTo("1 / 20, 1 wait"));
        // As after a kill: only what stands in the file counts.
        Stickers().Load();
        Assert.That(Stickers().IsStickerPasted("Animals_01"));

        play.Restart("StickerBookAnimals");
        play.Wait(2);
        Assert.That(Shown(), Is.EqualTo("1 / 20, 1 wait"));
        Assert.That(Place("Animals_01").IsActive);
        // Its place lies at the book's other end: the book moves there by itself.
        play.Drag("NewSticker", "Animals_15");
        Assert.That(Shown(), Is.EqualTo("2 / 20, 0 wait"));
        Assert.That(Scenes.FindAll<StickerBookItem>().Count(place => place.IsActive), Is.EqualTo(2));
    }

    [TestCase(0, Description = "The first hand only rests on it")]
    [TestCase(40, Description = "The first hand hands it over")]
    public void AStickerFollowsTheHandThatPullsIt(int first)
    {
        using var play = OpenBook("Animals", "Animals_01");
        for (int finger = 0; finger < 2; finger++)
        {
            Robot.Press("NewSticker", finger);
            Fingers.Move(finger, Fingers.Place(finger) + new Vector2(0, finger == 0 ? first : 40));
            play.Wait(0.1f);
        }
        if (first > 0)
            Robot.Lift(0);
        Robot.MoveTo("Animals_01", finger: 1);
        Robot.Lift(1);

        Assert.That(Shown(), Is.EqualTo("1 / 20, 0 wait"));
    }

    [Test]
    public void TheInvitationToWinMoreNeverCoversAStickerThatWaits()
    {
        using var play = OpenBook("Animals", "Animals_01");
        var note = Scenes.Find<GetMoreNote>()!.Object.Get<Animator>()!;

        play.Tap("Animals_02");
        play.Wait(1);
        Assert.That(note.State().Is("Hidden"));

        play.Drag("NewSticker", "Animals_01");
        // Places rest after a tap, and the first invitation goes.
        play.Wait(9);
        play.Tap("Animals_02");
        play.Wait(1);
        Assert.That(note.State().Is("Show"));
    }

    [Test]
    public void TheLastStickerOfABookIsCelebrated()
    {
        string[] stickers = [.. Enumerable.Range(1, 20).Select(number => $"Sea_{number:00}")];
        using var play = OpenBook("Sea", stickers);
        Array.ForEach(stickers[..^1], Stickers().PasteSticker);
        play.Restart("StickerBookSea");
        play.Wait(2);
        play.Drag("NewSticker", stickers[^1]);
        play.Wait(2);

        Assert.That(Shown(), Is.EqualTo("20 / 20, 0 wait"));
        play.Ending.AssertSeen();
    }

    [Test]
    public void AStickerWithoutAPlaceDoesNotStopTheNext()
    {
        using var play = OpenBook("Space", "Space_01", "Space_02");
        play.Restart("StickerBookSpace", loaded: () => Scenes.FindAll<StickerBookItem>()[0].Object.Destroy());
        play.Wait(2);
        Assert.That(play.TakeErrors(), Has.Count.EqualTo(1).And.One.Contains("Space_01"));

        play.Drag("NewSticker", "Space_02");

        Assert.That(Shown(), Is.EqualTo("1 / 20, 0 wait"));
    }

    [Test]
    public void AStickerWithoutAPictureIsPassedOver()
    {
        using var play = OpenBook("Space", "Space_01", "Space_02");

        Scenes.Find<ItemPresentationController>()!.PresentNewItem(Place("Space_01"), Assets.Load<Sprite>("nothing"));
        play.Wait(1);
        Assert.That(play.TakeErrors(), Has.Count.EqualTo(1).And.One.Contains("Space_01"));
        play.Drag("NewSticker", "Space_02");

        Assert.That(Shown(), Is.EqualTo("1 / 20, 0 wait"));
    }

    [Test]
    public void EveryStickerHasItsPlace()
    {
        using var play = Play.Scene("GamesStart");
        foreach (var book in Scope.Of(Scenes.Find<MainMenuScenario>()!.Object).Get<MetaGameData>().StickersData)
        {
            Scenes.Load("StickerBook" + book.StickerBookId)!.Finish();
            Assert.That(Scenes.FindAll<StickerBookItem>().Select(place => place.Id),
                Is.EquivalentTo(Enumerable.Range(1, book.StickersCount).Select(number => $"{book.StickerBookId}_{number:00}")));
        }
    }

    [Test]
    public void EveryStickerHasItsPictureAndItsName()
    {
        foreach (var book in Tables.Read().StickersData)
        {
            for (int number = 1; number <= book.StickersCount; number++)
            {
                string sticker = $"{book.StickerBookId.ToLowerInvariant()}_{number:00}";
                Assert.That(Assets.Has<Sprite>($"stickers_preview/{sticker}_preview.png"), sticker);
                Assert.That(Assets.Has<Sound>($"voices/ru/{sticker}") && Assets.Has<Sound>($"voices/en/{sticker}"), sticker);
            }
        }
    }

    /// <summary>With these stickers won.</summary>
    private static Play OpenBook(string book, params string[] stickers)
    {
        var play = Play.Scene("Meadow");
        var rewards = Scope.Of(Scenes.Roots("Meadow")[0]).Get<RewardUserSave>();
        foreach (string sticker in stickers)
            rewards.AddValueAndSave(sticker);
        play.Restart("StickerBook" + book);
        play.Wait(2);
        return play;
    }

    private static string Shown() => $"{Text<RoundIndicator>()}, {Text<ItemPresentationController>()} wait";

    private static string Text<T>() where T : Component => Scenes.Find<T>()!.Object.Find<Text>()!.Value;

    private static StickerBookItem Place(string sticker) => Scenes.Find<StickerBookController>()!.FindItem(sticker)!;

    private static StickerUserSave Stickers() => Scope.Of(Scenes.Find<StickerBookScenario>()!.Object).Get<StickerUserSave>();
}
