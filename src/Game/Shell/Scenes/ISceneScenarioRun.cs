using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>The scene's play, from the moment the screen is free until there is a result.</summary>
public interface ISceneScenarioRun<TResult>
{
    Promise<TResult> Run();
}
