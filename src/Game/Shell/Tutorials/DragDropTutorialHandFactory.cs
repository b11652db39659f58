using Quarn.ZCore.Patterns.Factory;

namespace MetaGame.Tutorials;

public sealed class DragDropTutorialHandFactory : PrefabFactoryBehaviour<DragDropTutorialHandArgs, DragDropTutorialHand>;
