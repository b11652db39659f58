using Quarn.ZCore.Patterns.Factory;

namespace RodIroze.Games.Snake;

public sealed class SnakeSegmentFactory : PrefabFactoryBehaviour<SnakeSegment>;
