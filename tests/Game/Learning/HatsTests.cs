using MetaGame.MiniGames;
using Quarn.Audio;
using RodIroze.Games.Hats;

namespace Tests.Game.Learning;

public class HatsTests
{
    private const int Tip = 4;

    [Test]
    public void HatsComeHomeByTapsAndDragsAlsoAfterADetour()
    {
        using var round = Play.Round("Hats", task: "-", index: 1);
        var hats = Scenes.Find<HatManager>()!;
        round.Until(() => Scenes.Find<AreaRaycaster>()!.Enabled);
        var sounds = new List<string>();
        Scenes.Find<QuarnAudio>()!.PlayAudio += it => sounds.Add(it.Clip!.AssetName);
        round.Drag("Hat0", "Hat1");
        round.Wait(1);
        Assert.That(sounds, Does.Contain("wrong"), "two hats don't fit on a head");
        round.Tap("Hat0");
        round.Wait(1);
        round.Drag("Hat0", hats.FreePlace!.Object.Name);    // nobody's hat goes back where it was
        round.Wait(1);

        while (hats.NextHat() is { } hat)
        {
            round.Drag(hat.Object.Name, hats.FreePlace!.Object.Name);
            round.Wait(0.5f);
        }

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [Test]
    public void NoDealAndNoMoveEverLeadsIntoADeadEnd()
    {
        using var round = Play.Round("Hats", task: "-");
        var deals = Scenes.Find<HatManager>()!.Placements.Select(placement => string.Concat(placement.Places)).ToList();

        foreach (string deal in deals)
        {
            Assert.That(deal.Order(), Is.EqualTo("0123"));
            Assert.That(deal.Where((place, hat) => place - '0' == hat), Is.Empty, $"{deal}: somebody has his own hat already");
            var seen = new Dictionary<string, List<string>>();
            Explore(deal, seen);
            // From the end backwards: whatever can be reached must be able to end.
            var solvable = new HashSet<string> { "0123" };
            while (seen.Where(it => !solvable.Contains(it.Key) && it.Value.Exists(solvable.Contains)).Select(it => it.Key).ToList() is { Count: > 0 } more)
                solvable.UnionWith(more);
            Assert.That(seen.Keys.Except(solvable), Is.Empty, deal);
        }
    }

    // Each letter is the place of a hat. A hat on its own friend stays there, any other may go to the free place.
    private static void Explore(string state, Dictionary<string, List<string>> seen)
    {
        if (seen.ContainsKey(state))
            return;
        char free = Enumerable.Range(0, Tip + 1).Select(place => (char)('0' + place)).Single(place => !state.Contains(place));
        seen[state] = [.. Enumerable.Range(0, Tip).Where(hat => state[hat] - '0' != hat).Select(hat => state[..hat] + free + state[(hat + 1)..])];
        foreach (string next in seen[state])
            Explore(next, seen);
    }
}
