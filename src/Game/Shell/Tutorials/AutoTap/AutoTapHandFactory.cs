using Quarn.ZCore.Patterns.Factory;

namespace MetaGame.Tutorials;

public sealed class AutoTapHandFactory : PrefabFactoryBehaviour<AutoTapTutorialHandArgs, AutoTapTutorialHand>;
