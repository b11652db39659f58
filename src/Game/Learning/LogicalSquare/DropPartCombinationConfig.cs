namespace RodIroze.Games.LogicalSquare;

public sealed class DropPartCombinationConfig : Asset
{
    [FromScene] private List<DifficultyCombination> _combinations = [];

    public List<Set> GetSets(string difficulty) =>
        _combinations.Find(it => it.Difficulty == difficulty)?.Sets ?? throw new InvalidOperationException($"No figures for the difficulty '{difficulty}'");
}
