using System.Runtime.CompilerServices;

namespace Tests.Game.Common.Hopping;

public class HoppingTests
{
    [Test]
    public void ATapBreaksIntoTheRow()
    {
        using var play = Play.Scene("Hopping");
        play.Until(() => Hopping() == "Rabbit");
        play.Tap("Fox");
        play.Until(() => Hopping() == "Fox Rabbit");

        // He comes down, and from Fox on it is one after the other again.
        foreach (string next in new[] { "Fox", "Rabbit", "Cat", "Fox" })
            play.Until(() => Hopping() == next, most: 1.5f);
    }

    [Test]
    public void LeavingInTheMiddleLeavesNothingBehind()
    {
        using var play = Play.Scene("Hopping");
        play.Until(() => Hopping() == "Rabbit");
        var row = Row();

        Scenes.Load("Meadow");
        play.Until(() => Scenes.Active == "Meadow");
        // The last waits of the old flows fall due meanwhile.
        play.Wait(6);

        GC.Collect();
        Assert.That(row.IsAlive, Is.False);
    }

    private static string Hopping() =>
        string.Join(" ", Scenes.FindAll<Character>().Where(friend => friend.Object.Get<Animator>()!.State().Is("Hop")).Select(friend => friend.Object.Name));

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Row() => new(Scenes.Find<HoppingRow>());
}
