using RodIroze.Games.StarsFigures;

public sealed class CatchFishPointerEvents : PressEvents;
