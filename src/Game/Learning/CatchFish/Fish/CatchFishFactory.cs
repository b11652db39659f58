using Quarn.ZCore.Patterns.Factory;

namespace RodIroze.Games.CatchFish;

public sealed class CatchFishFactory : PrefabFactoryBehaviour<CatchFishCreateArgs, CatchFish>;
