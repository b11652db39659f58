namespace MiniGames.Games.Teeth.ClearTeeth;

[Flags]
public enum BacteriaType { None, LongGreen = 1, LongViolet = 2, NeedleBlue = 4, NeedleViolet = 8, EarsGreen = 16, EarsViolet = 32, BubbleGreen = 64, BubbleViolet = 128 }

/// <summary>Bacteria of one kind.</summary>
public sealed class BacteriasPool : Pool<Bacteria>
{
    [FromScene] public BacteriaType type;

    protected override void OnItemInit(Bacteria item) => item.OnItemInit(this);

    protected override void OnItemQuery(Bacteria item) => item.OnItemQuery();
}
