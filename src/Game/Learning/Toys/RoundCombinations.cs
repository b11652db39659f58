/// <summary>Which toy sets each round of the game may show.</summary>
public sealed class RoundCombinations : Asset
{
    [FromScene] private List<Round> _rouds;

    public IReadOnlyList<Round> Rouds => _rouds;

    public sealed class Round
    {
        [FromScene] private List<string> _toyNames;

        public IReadOnlyList<string> ToyNames => _toyNames;

        public string RandomToyName => _toyNames[Dice.Int(0, _toyNames.Count)];
    }
}
