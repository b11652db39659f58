using Quarn.Core;
using QuarnGeometry.Core;

namespace MiniGames.Games.Suitcase;

/// <summary>What a child who is stuck can do next: a figure goes into its hollow, or out of another one's way.</summary>
public sealed class SuitcaseHint(SuitcaseMap map)
{
    /// <summary>Nearer than this, one figure pushes the other.</summary>
    private const float Room = 1.6f;

    /// <summary>Whoever is that near to a place lies there.</summary>
    private const float Near = 0.6f;

    /// <summary>How exactly a place on a round zip is found, as a share of its length.</summary>
    private const float Precision = 0.01f;
    private readonly List<Vector3> _slots = PlacesOf(map, isSlot: true), _rests = PlacesOf(map, isSlot: false);

    /// <summary>The first step of the shortest way to a full suitcase; none if there is no way, or nothing left to do.</summary>
    /// <param name="figures">Where they lie. The first ones belong into the hollows, in their order.</param>
    public (int Figure, Vector3 Place)? NextMove(IEnumerable<Vector3> figures)
    {
        var start = figures.Select(figure => _slots.Concat(_rests).Where(place => Vector3.Distance(place, figure) < Near).FirstOrDefault(figure));
        var states = new Queue<(Vector3[] Figures, (int, Vector3)? First)>([([.. start], null)]);
        var seen = new HashSet<string>();
        while (states.TryDequeue(out var state))
        {
            var (lying, first) = state;
            // Who can reach its own hollow goes there: it is in nobody's way.
            while (Enumerable.Range(0, _slots.Count).FirstOrDefault(i => lying[i] != _slots[i] && CanGo(lying, i, _slots[i]), -1) is >= 0 and var home)
            {
                if (first == null)
                    return (home, _slots[home]);
                lying[home] = _slots[home];
            }
            if (lying.Take(_slots.Count).SequenceEqual(_slots))
                return first;
            if (!seen.Add(string.Join(' ', lying)))
                continue;
            for (int i = 0; i < lying.Length; i++)
                foreach (var rest in _rests)
                    if (lying[i] != rest && (i >= _slots.Count || lying[i] != _slots[i]) && CanGo(lying, i, rest))
                    {
                        Vector3[] moved = [.. lying];
                        moved[i] = rest;
                        states.Enqueue((moved, first ?? (i, rest)));
                    }
        }
        return null;
    }

    private static List<Vector3> PlacesOf(SuitcaseMap map, bool isSlot) =>
        [.. map.Places.Where(place => place.Kind == SuitcasePlaceKind.Slot == isSlot).Select(place => place.Position)];

    /// <summary>Along the zips, without pushing anybody.</summary>
    private bool CanGo(Vector3[] figures, int figure, Vector3 target)
    {
        var reached = new List<Vector3> { figures[figure] };
        for (int i = 0; i < reached.Count; i++)
            foreach (var (end, zip, part) in Ways(reached[i]))
                if (!reached.Contains(end) && IsFree(zip, part))
                    reached.Add(end);
        return reached.Contains(target);

        bool IsFree(BezierCurve zip, RangeFloat part)
        {
            for (int i = 0; i < figures.Length; i++)
                if (i != figure && Distance(zip, part, figures[i]) < Room)
                    return false;
            return true;
        }
    }

    private IEnumerable<(Vector3 End, BezierCurve Zip, RangeFloat Part)> Ways(Vector3 point)
    {
        var all = new RangeFloat(0, 1);
        var zips = map.Tracks.Where(zip => zip.pointBase1 == point || zip.pointBase2 == point);
        if (zips.Any())
            return zips.Select(zip => (zip.pointBase1 == point ? zip.pointBase2 : zip.pointBase1, zip, all));
        // It was let go halfway.
        var nearest = map.Tracks.MinBy(zip => Distance(zip, all, point));
        float place = nearest.Projection(point, Precision);
        return [(nearest.pointBase1, nearest, new(0, place)), (nearest.pointBase2, nearest, new(place, 1))];
    }

    private static float Distance(BezierCurve zip, RangeFloat part, Vector3 point) =>
        Vector3.Distance(zip.Position(part.Clamp(zip.Projection(point, part.min, part.max, Precision))), point);
}
