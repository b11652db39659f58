using MiniGames.Core;
using Quarn.Core;
using Utils.Motions.Core;

namespace Zuraverov.Common.SubGames;

/// <summary>One small game of the house, as the thing that starts it describes it.</summary>
public sealed class SubGameParameters
{
    public GameScenarioBase startScenario;

    /// <summary>Where the camera flies.</summary>
    public SceneObject cameraTarget;
    public SubGameScenarioMode mode = SubGameScenarioMode.DisableAllMotions;

    /// <summary>What can be touched meanwhile.</summary>
    public MotionEntriesFilterBase? motionsFilter;
    public string subGameId = "";

    /// <summary>From where to where friends would stand in the way.</summary>
    public RangeFloat? free;

    /// <summary>How deep in the room they stand aside, where furniture would hide them. None: about where they stood.</summary>
    public float? asideDepth;

    /// <summary>Another one than usual, where the walls beside the game are seen. 0: the usual one.</summary>
    public float nearClipPlane;
}
