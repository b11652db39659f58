using Metagame.Music;
using Zuraverov.Config.UserObjects;

namespace Tests.Game.House;

public class HouseThingsTests
{
    [Test]
    public void RecordsPlayForTheWholeHouseOnceTheyAreWonAndWanted()
    {
        using var play = Play.Scene("ZuraVerov");
        play.Until(() => Sight.Free("MapButton") != null);
        play.Wait(1);
        Assert.That(Music, Is.EqualTo("toys"), "nothing is won yet");
        OpenWith(play, "GuestRoom");
        Assert.That(Music, Is.EqualTo("toys"), "nobody has started the record");
        play.Tap("Gramophone");
        Assert.That(Music, Is.EqualTo("meadow"));
        play.Drag("Record1", "RugGuest");
        play.Wait(0.5f);
        Assert.That(Music, Is.EqualTo("toys"));
        play.Drag("Record4", "Gramophone");
        play.Wait(1);
        Assert.That(Music, Is.AnyOf("winter", "night"), "they stand one before the other");
    }

    private static string? Music => Scenes.Find<MusicService>()!.CurrentTrack;

    // All is won except what would begin the feast.
    internal static void OpenWith(Play play, string room)
    {
        play.Until(() => Sight.Free("MapButton") != null);
        Scenes.Find<ZuraVerovItemsUserObject>()!.SetOwnAllExceptOne();
        play.Restart("ZuraVerov");
        play.Until(() => Sight.Free("MapButton") != null);
        play.Tap("MapButton");
        play.Wait(0.6f);
        play.Tap("Rooms/" + room);
        play.Wait(2.5f);
    }
}
