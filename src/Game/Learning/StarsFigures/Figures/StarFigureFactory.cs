using Quarn.ZCore.Patterns.Factory;

namespace RodIroze.Games.StarsFigures.Figures;

public sealed class StarFigureFactory : PrefabFactoryBehaviour<StarFigureArgs, StarFigure>;
