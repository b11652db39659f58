using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.CatchFish;

public sealed class CatchFishPathes : Pathes;
