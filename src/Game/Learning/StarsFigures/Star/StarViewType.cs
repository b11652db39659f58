namespace RodIroze.Games.StarsFigures.Star;

public enum StarViewType
{
    /// <summary>A plain star.</summary>
    None = 0,

    /// <summary>A star with a letter or number.</summary>
    Text = 1,
}
