namespace MetaGame;

/// <summary>What a scene is played with when it is opened alone.</summary>
public interface ISceneScenarioTestArgs<TArgs>
{
    TArgs TestArgs { get; }

    string? TestMusicTrack { get; }
}
