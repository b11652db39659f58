using System.Globalization;
using Quarn.Core.Asyncs;
using Quarn.Core.Collections;

namespace RodIroze.Games.LogicalSquare;

/// <summary>The square of three times three cells.</summary>
public sealed class DropGridController : Component
{
    private const int Size = 3;

    [FromScene] private DropPartCombinationConfig _config;
    [FromScene] private float _finishRowPause = 0.15f;
    private List<LogicalSquareDropPart> _dropParts = [];

    /// <summary>Lays out the pattern, and opens so many cells by chance.</summary>
    /// <returns>The figures that were chosen.</returns>
    public Set FillGrid(string combination, int slots, string difficulty)
    {
        if (combination.Length < Size * Size || slots < 1)
            throw new InvalidOperationException($"The pattern '{combination}' with {slots} open cells can't be played");
        var sets = _config.GetSets(difficulty);
        var set = sets[Dice.Int(0, sets.Count)];
        var cells = new RandomQueue<LogicalSquareDropPart>(_dropParts);
        for (int i = 0; i < _dropParts.Count; i++)
        {
            var cell = cells.Dequeue()!;
            cell.Init(set.GetFigure(combination[Size * cell.Row + cell.Column].ToString(CultureInfo.InvariantCulture)), hidden: i < slots);
        }
        return set;
    }

    public bool CheckFinish() => GetDropVariant() == null;

    /// <summary>The first cell that waits for its figure; none when the square is whole.</summary>
    public LogicalSquareDropPart? GetDropVariant() => _dropParts.Find(cell => cell.Interactable);

    public void ShowQuestions() => _dropParts.ForEach(cell => cell.ShowQuestion());

    /// <summary>"Here! Here!" say the open cells when the child takes a figure.</summary>
    public void CallForFigure() => _dropParts.FindAll(cell => cell.Interactable).ForEach(cell => cell.Call());

    /// <summary>Why it is wrong: the figure is in this row or column already.</summary>
    public void ShowSame(LogicalSquareDropPart place, string id)
    {
        foreach (var cell in _dropParts)
            if (cell.Id == id && !cell.Interactable && (cell.Row == place.Row || cell.Column == place.Column))
                cell.Shake();
    }

    /// <summary>The figures hop, row by row.</summary>
    public async Promise PlayFinish()
    {
        foreach (var row in _dropParts.GroupBy(cell => cell.Row))
        {
            foreach (var cell in row)
                cell.Finish();
            await Timeline.Delay(_finishRowPause);
        }
    }

    protected override void OnCreated() => _dropParts = Object.FindAll<LogicalSquareDropPart>();
}
