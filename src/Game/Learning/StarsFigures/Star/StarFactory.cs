using Quarn.ZCore.Patterns.Factory;

namespace RodIroze.Games.StarsFigures.Star;

public sealed class StarFactory : PrefabFactoryBehaviour<StarCreateArgs, Star>;
