using Quarn.ZCore.Patterns.Factory;

namespace Quarn.Game.LearnWrite;

public sealed class SplinePathPointFactory : PrefabFactoryBehaviour<SplinePathPointArgs, SplinePathPoint>;
