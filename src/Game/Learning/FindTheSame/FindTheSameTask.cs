namespace RodIroze.Games.FindTheSame;

/// <summary>What is dealt in this round.</summary>
public sealed class FindTheSameTask
{
    public int Slots { get; private set; }

    public int Count { get; private set; }

    public string[] Difficulty { get; private set; } = [];

    public void Setup(int slots, int count, string difficulty) => (Slots, Count, Difficulty) = (slots, count, difficulty.Split(';'));
}
