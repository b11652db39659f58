using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>Preparation that takes time. It happens while the screen is still covered.</summary>
public interface ISceneScenarioLoad
{
    Promise Load();
}
