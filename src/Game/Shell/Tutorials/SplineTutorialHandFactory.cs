using Quarn.ZCore.Patterns.Factory;

namespace MetaGame.Tutorials;

public sealed class SplineTutorialHandFactory : PrefabFactoryBehaviour<SplineTutorialHandArgs, SplineTutorialHand>;
