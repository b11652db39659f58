using Quarn.ZCore.Patterns.Factory;

namespace RodIroze.Games.ComparingNumbers.Fishes;

public sealed class FishFactory : PrefabFactoryBehaviour<FishCreateArgs, Fish>;
