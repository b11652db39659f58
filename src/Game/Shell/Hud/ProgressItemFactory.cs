using Quarn.ZCore.Patterns.Factory;

namespace MetaGame.MiniGames.Progress;

public sealed class ProgressItemFactory : PrefabFactoryBehaviour<ProgressItemArgs, ProgressItem>;
