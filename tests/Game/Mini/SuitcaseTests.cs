using MiniGames.Games.Suitcase;
using MiniGames.Games.Suitcase.Scenarios;
using QuarnGeometry;

namespace Tests.Mini;

public class SuitcaseTests
{
    /// <summary>A figure is as wide as two of them.</summary>
    private const float Radius = 0.857f;

    [Test]
    public void ThreeSuitcasesArePackedAlongTheZips()
    {
        using var play = Play.Scene("Packing");
        for (int i = 0; i < 3; i++)
        {
            SuitcaseLevel? level = null;
            play.Until(() => (level = Scenes.Find<SuitcaseLevel>()) != null && level.spawnedFigures.Exists(figure => figure.isActive), RhythmTests.MostSeconds);
            foreach (var slot in level!.targetSlots)
            {
                var figure = slot.correctFigure!;
                play.Until(() => figure.allowDrag);
                Robot.Press(figure.Object.Name);
                Robot.MoveTo(slot.Object.Name);
                float farthest = 0;
                play.Until(() =>
                {
                    farthest = Math.Max(farthest, DistanceToZips(level, figure.Object.Position));
                    return slot.IsCorrect();
                }, 4);
                Robot.Lift();
                Assert.That(farthest, Is.LessThan(0.35f), "it left the zips");
            }
            play.Until(() => level == null);
        }
        play.Until(() => Scenes.Active == "GamesStart");
        play.TakeGift();
    }

    /// <summary>Whatever is dealt where: a search finds an order in which all figures come into their hollows.</summary>
    [Test]
    public void EverySuitcaseCanBePacked()
    {
        using var play = Play.Scene("Packing");
        foreach (var difficulty in Scenes.Find<ScenarioSuitcaseGame>()!.Difficulties)
        {
            Assert.That(difficulty.levels, Has.Length.AtLeast(difficulty.levelsCount));
            foreach (var map in difficulty.levels)
            {
                CheckRoom(map);
                var rests = Enumerable.Range(0, map.Places.Count).Where(i => map.Places[i].Kind != SuitcasePlaceKind.Slot).ToArray();
                int slots = map.Places.Count - rests.Length, figures = Math.Max(slots, rests.Length * difficulty.occupancyPercentage / 100);
                Assert.That(difficulty.figures.Length * difficulty.colors.Length, Is.AtLeast(figures), "each figure looks different");
                Deal(new int[map.Places.Count], 1);

                // Figures 1 to `slots` belong into the hollows in their order, the others into none.
                void Deal(int[] places, int next)
                {
                    if (next > figures)
                    {
                        Assert.That(CanBePacked(map, places, []), $"{map.AssetName}: {string.Join(' ', places)}");
                        return;
                    }
                    foreach (int rest in rests)
                    {
                        if (places[rest] != 0 || (next <= slots && map.Places[rest].Kind != SuitcasePlaceKind.TargetPoint))
                            continue;
                        places[rest] = next;
                        Deal(places, next + 1);
                        places[rest] = 0;
                        // Those without a hollow are all alike.
                        if (next > slots && figures == rests.Length)
                            break;
                    }
                }
            }
        }
    }

    private static bool CanBePacked(SuitcaseMap map, int[] places, HashSet<string> seen)
    {
        places = [.. places];
        var slots = Enumerable.Range(0, places.Length).Where(i => map.Places[i].Kind == SuitcasePlaceKind.Slot).ToList();
        // Whoever can reach its own hollow goes there: it is in nobody's way.
        for (bool hasMoved = true; hasMoved;)
        {
            hasMoved = false;
            for (int i = 0; i < slots.Count; i++)
                if (Array.IndexOf(places, i + 1) is var from && from != slots[i] && Reachable(map, places, from).Contains(slots[i]))
                {
                    (places[slots[i]], places[from]) = (places[from], 0);
                    hasMoved = true;
                }
        }
        if (!slots.Exists(slot => places[slot] == 0))
            return true;
        if (!seen.Add(string.Join(' ', places)))
            return false;
        for (int from = 0; from < places.Length; from++)
            if (places[from] != 0 && !slots.Contains(from))
                foreach (int to in Reachable(map, places, from).Except(slots))
                {
                    int[] moved = [.. places];
                    (moved[to], moved[from]) = (moved[from], 0);
                    if (CanBePacked(map, moved, seen))
                        return true;
                }
        return false;
    }

    private static HashSet<int> Reachable(SuitcaseMap map, int[] places, int from)
    {
        var found = new HashSet<int>();
        var ways = new Queue<Vector3>([map.Places[from].Position]);
        var seen = new HashSet<Vector3>(ways);
        while (ways.TryDequeue(out var point))
            foreach (var (a, b) in map.Tracks.Where(track => track.From == point || track.To == point))
            {
                var next = a == point ? b : a;
                int place = map.Places.FindIndex(it => it.Position == next);
                if (!seen.Add(next) || (place >= 0 && places[place] != 0))
                    continue;
                if (place >= 0)
                    found.Add(place);
                ways.Enqueue(next);
            }
        return found;
    }

    /// <summary>Who glides by pushes nobody who rests.</summary>
    private static void CheckRoom(SuitcaseMap map)
    {
        foreach (var (_, position) in map.Places)
            foreach (var (from, to) in map.Tracks.Where(track => track.From != position && track.To != position))
                Assert.That(DistanceToLine(from, to, position), Is.AtLeast(2 * Radius), $"{map.AssetName}: {position}");
    }

    private static float DistanceToZips(SuitcaseLevel level, Vector3 position) => level.Object.FindAll<QuarnSpline>().Min(zip =>
    {
        Vector3 from = Vector3.Transform(zip.points[0].position, zip.Object.ToWorld), to = Vector3.Transform(zip.points[1].position, zip.Object.ToWorld);
        return DistanceToLine(from, to, position);
    });

    private static float DistanceToLine(Vector3 from, Vector3 to, Vector3 position) =>
        Vector3.Distance(position, Vector3.Lerp(from, to, Math.Clamp(Vector3.Dot(position - from, to - from) / (to - from).LengthSquared(), 0, 1)));
}
