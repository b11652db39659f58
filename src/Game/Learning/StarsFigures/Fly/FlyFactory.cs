using Common.Core;

namespace RodIroze.Games.StarsFigures.Fly;

public sealed class FlyFactory : RingPrefabFactoryBehaviour<FlyCreateArgs, Fly>;
