namespace RodIroze.Games.CatchFish;

public enum CatchFishViewType
{
    /// <summary>A fish in one of the colours to learn.</summary>
    None = 0,

    /// <summary>A fish with a letter or number.</summary>
    Text = 1,
}
