using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.CatchFish;

public sealed class CatchFishSpawnArgs : CatchableSpawnArgs
{
    public CatchFishViewType FishViewType { get; set; }
}
