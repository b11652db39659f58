using Quarn.Core;

namespace MetaGame;

/// <summary>A runner for the games of type <typeparamref name="TGame"/>.</summary>
public abstract class GameRunner<TGame, TArgs> : GameRunner, IGameRunner<TArgs> where TGame : GameInfo
{
    public virtual bool IsGameSupported(GameInfo info) => info is TGame;

    public virtual void RunGame(GameInfo info, TArgs args)
    {
        if (info is TGame game)
            RunGame(game, args);
        else
            Log.Info($"GameRunner<{typeof(TGame).Name}>: unsupported game {info}");
    }

    public abstract void RunGame(TGame game, TArgs args);
}

/// <summary>A runner for games that need no arguments.</summary>
public abstract class GameRunner<TGame> : GameRunner<TGame, VoidType> where TGame : GameInfo
{
    public override void RunGame(TGame game, VoidType args) => RunGame(game);

    public abstract void RunGame(TGame game);
}
