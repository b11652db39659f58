using Quarn.Core.Asyncs;

namespace RodIroze.Games.Hats;

/// <summary>Deals friends, scarves and hats, and knows when everybody wears the right one.</summary>
public sealed class HatManager : Component
{
    private const int Count = 4, Colors = 8;

    [FromScene] private HatsDrop _emptyHatsDrop;
    [FromScene] private List<SceneObject> _hatsDropPoints;
    [FromScene] private List<HatsDrag> _hatsDragTemplates;
    [FromScene] private List<HatsDrop> _hatsDropTemplates;
    [FromScene] private List<string> _dropTriggers = ["Drop0", "Drop1", "Drop2", "Drop3"];
    /// <summary>Who comes: one line for each time the game has been played, the last one for all later times.</summary>
    [FromScene] private List<Combination> _hatCombinations;
    /// <summary>Whose head each hat is on at the start.</summary>
    [FromScene] private List<Combination> _shuffledHatCombinations;
    [Inject] private HatsSequencesConfig _config;
    private readonly HatsDrag[] _hatsDrag = new HatsDrag[Count];
    private readonly HatsDrop[] _hatsDrop = new HatsDrop[Count];

    public IReadOnlyList<HatsDrag> Hats => _hatsDrag;

    public IReadOnlyList<Combination> Placements => _shuffledHatCombinations;

    /// <summary>There is always one, except while a hat is on its way.</summary>
    public HatsDrop? FreePlace => _emptyHatsDrop.Interactable ? _emptyHatsDrop : Array.Find(_hatsDrop, place => place.Interactable);

    public void Init(int runIndex, int roundIndex)
    {
        var kinds = _hatCombinations[Math.Min(runIndex, _hatCombinations.Count - 1)].Places;
        var colors = AvailableColors(runIndex, roundIndex);
        colors.Shuffle();
        for (int i = 0; i < Count; i++)
        {
            _hatsDrop[i] = SceneObject.Copy(_hatsDropTemplates[kinds[i]], _hatsDropPoints[i]);
            _hatsDrop[i].Init(colors[i], _dropTriggers[i]);
            _hatsDrag[i] = SceneObject.Copy(_hatsDragTemplates[kinds[i]], Object);
            _hatsDrag[i].Init(colors[i]);
            (_hatsDrop[i].Object.Name, _hatsDrag[i].Object.Name) = ($"Friend{i}", $"Hat{i}");
        }
        ShuffleHats();
    }

    public async Promise StartSequence()
    {
        foreach (var hat in _hatsDrag)
            hat.Show();
        _emptyHatsDrop.ShowGap(true);
        await Timeline.Delay(_config.StartSequenceDelay);
    }

    public async Promise FinishSequence()
    {
        _emptyHatsDrop.ShowGap(false);
        foreach (var hat in _hatsDrag)
        {
            hat.Bounce();
            hat.DropPoint.Cheer();
            await Timeline.Delay(_config.HatBounceDelay);
        }
    }

    public bool CheckFinish() => Array.TrueForAll(_hatsDrag, hat => hat.IsHome);

    /// <summary>The hat that goes best to the free place: the one that is at home there, else any that isn't at home yet.</summary>
    public HatsDrag? NextHat() => Array.Find(_hatsDrag, hat => hat.Id == FreePlace?.Id) ?? Array.Find(_hatsDrag, hat => !hat.IsHome);

    // The rounds of one run share the eight colours out among them.
    private static List<int> AvailableColors(int runIndex, int roundIndex)
    {
        var chance = new Random(runIndex);
        var left = Enumerable.Range(0, Colors).ToList();
        var drawn = new List<int>();
        while (drawn.Count < Count)
        {
            int place = chance.Next(left.Count);
            drawn.Add(left[place]);
            left.RemoveAt(place);
        }
        return roundIndex == 0 ? left : drawn;
    }

    private void ShuffleHats()
    {
        var places = _shuffledHatCombinations[Dice.Int(0, _shuffledHatCombinations.Count)].Places;
        for (int i = 0; i < Count; i++)
            _hatsDrag[i].Place(_hatsDrop[places[i]]);
    }

    public sealed class Combination
    {
        [FromScene] private List<int> _combination;

        public IReadOnlyList<int> Places => _combination;
    }
}
