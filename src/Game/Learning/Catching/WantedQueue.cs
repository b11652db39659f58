namespace RodIroze.Games.StarsFigures;

/// <summary>
/// Gives every item once, in random order, before any comes again. A wanted one is taken out of turn when others have come for long: nobody likes to wait for it.
/// </summary>
public sealed class WantedQueue(IEnumerable<string> items, string wanted)
{
    private const int MostOthers = 2;

    private readonly List<string> _left = [];
    private int _others;

    public string Dequeue()
    {
        if (_left.Count == 0)
        {
            _left.AddRange(items);
            _left.Shuffle();
        }

        int next = _others < MostOthers ? 0 : Math.Max(_left.IndexOf(wanted), 0);
        string item = _left[next];
        _left.RemoveAt(next);
        _others = item == wanted ? 0 : _others + 1;
        return item;
    }
}
