namespace RodIroze.Games.StarsFigures.Star;

public sealed class StarPointerEvents : PressEvents;
