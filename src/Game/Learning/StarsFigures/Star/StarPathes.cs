namespace RodIroze.Games.StarsFigures.Star;

public sealed class StarPathes : Pathes;
