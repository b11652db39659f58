namespace RodIroze.Games.StarsFigures.Fly;

public sealed class FlyPathes : Pathes;
