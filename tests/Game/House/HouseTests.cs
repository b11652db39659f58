using Utils.Motions.Core.DragDrop;

namespace Tests.Game.House;

public class HouseTests
{
    [Test]
    public void ThingsStandWhereTheyWereLetGoAlsoAfterTheProgramHasDied()
    {
        using var play = Play.Scene("ZuraVerov");
        play.Wait(1);
        var dice = new Random(5);
        for (int kill = 0; kill < Kills; kill++)
        {
            string[] free = [.. Scenes.FindAll<MotionEntryDragDrop>().Where(it => it.isMotionAllowed && Sight.Free(it.Object.Name) != null).Select(it => it.Object.Name)];
            string thing = free[dice.Next(free.Length)], other = free[dice.Next(free.Length)];
            if (thing != other)
                play.Drag(thing, other);
            var dropped = Places();
            play.Wait(dice.NextSingle() * 2);
            var before = Places();
            play.RestartAfterCrash("ZuraVerov");
            play.Wait(1.5f);
            var after = Places();
            foreach (var (name, place) in before)
            {
                Assert.That(after[name].Holder, Is.EqualTo(place.Holder), name);
                // Whatever was thrown may have been still on its way.
                float from = MathF.Min(dropped[name].At.X, place.At.X), to = MathF.Max(dropped[name].At.X, place.At.X);
                Assert.That(after[name].At.X, Is.InRange(from - 1, to + 1), $"{name}, after {thing} was put onto {other}");
            }
        }
    }

    private static int Kills => int.TryParse(Environment.GetEnvironmentVariable("QUARN_KILLS"), out int kills) ? kills : 4;

    private static Dictionary<string, (Vector3 At, string? Holder)> Places() =>
        Scenes.FindAll<MotionEntryDragDrop>().ToDictionary(it => it.Object.Name, it => (it.Object.Position, it.snapping?.Object.Name));
}
