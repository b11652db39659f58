using Velko.Asyncs.Internal;

namespace Velko.Asyncs;

/// <summary>Where chains come from. It moves each on once a frame, in the order they were made.</summary>
public static class Planner
{
    private static PlannerComponent? s_component;

    /// <summary>Cut scenes begin: the first chain of their layer has come.</summary>
    public static event Action OnStartCutScene
    {
        add => CutScenes.OnStart += value;
        remove => CutScenes.OnStart -= value;
    }

    public static event Action OnFinishCutScene
    {
        add => CutScenes.OnFinish += value;
        remove => CutScenes.OnFinish -= value;
    }

    private static PlannerComponent Component => s_component != null ? s_component : s_component = PlannerComponent.Make();

    private static ChainLayer CutScenes => Component.GetLayer(AsyncLayer.CutScene);

    public static AsyncChain Chain() => Component.Chain(null);

    /// <summary>Ends with the object.</summary>
    public static AsyncChain Chain(SceneObject gameObject) => Component.Chain(gameObject);

    public static AsyncChain Timeout(float t) => Chain().AddTimeout(t);

    public static AsyncChain Empty() => Chain().AddEmpty();

    /// <summary>At a change of scenes: all but the chains that load.</summary>
    public static void TerminateAll() => Component.TerminateChains(AsyncLayer.CutScene | AsyncLayer.Game);

    public static void TerminateCutScene() => Component.TerminateChains(AsyncLayer.CutScene);

    public static bool IsCutScenePause() => CutScenes.paused;

    public static void PauseCutScene() => CutScenes.paused = true;

    public static void ResumeCutScene() => CutScenes.paused = false;
}
