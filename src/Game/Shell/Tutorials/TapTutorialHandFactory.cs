using Quarn.ZCore.Patterns.Factory;

namespace MetaGame.Tutorials;

public sealed class TapTutorialHandFactory : PrefabFactoryBehaviour<TapTutorialHandArgs, TapTutorialHand>;
