using Quarn.ZCore.Patterns.Factory;

namespace RodIroze.Games.Examples.Flowers;

public sealed class CountNumbersFactory : PrefabFactoryBehaviour<CountNumbersCreateArgs, CountNumber>;
