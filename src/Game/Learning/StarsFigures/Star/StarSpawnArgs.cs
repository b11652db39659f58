namespace RodIroze.Games.StarsFigures.Star;

public sealed class StarSpawnArgs : CatchableSpawnArgs
{
    public StarViewType StarViewType { get; set; }
}
