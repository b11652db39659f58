namespace Tests;

/// <summary>An empty engine without a window, moved on by hand.</summary>
internal static class World
{
    public static void Reset()
    {
        // Whoever keeps a hidden object for good sees that it is gone and makes another.
        foreach (string scene in Tree.Scenes)
            foreach (var root in Tree.Roots(scene))
                root.Destroy();
        SceneObject.Bury();
        Callbacks.Reset();
        Tree.Reset();
        SceneObject.Reset();
        Clock.Reset();
        Loop.Reset();
        Log.Reset();
        Assets.Reset();
        Scope.Reset();
        Scenes.Reset();
    }

    public static void Frame(float seconds = 0.02f)
    {
        Clock.Advance(seconds);
        Scenes.Advance();
        while (Clock.BeginStep())
            Callbacks.Steps();
        Clock.EndSteps();
        Callbacks.Frames();
        Loop.Pump();
        Callbacks.Lates();
        SceneObject.Bury();
    }
}
