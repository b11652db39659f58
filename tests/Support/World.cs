namespace Tests;

/// <summary>An empty engine without a window, moved on by hand.</summary>
internal static class World
{
    /// <summary>What went to the log as errors since the reset.</summary>
    public static List<string> Errors { get; } = [];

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
        Tween.Reset();
        Clock.Reset();
        Loop.Reset();
        Log.Reset();
        Assets.Reset();
        Scope.Reset();
        Scenes.Reset();
        SceneLoad.Program = "";
        Errors.Clear();
        Log.Failed += Errors.Add;
        Animator.ResetAll();
        SoundDevice.Reset();
    }

    public static void Frame(float seconds = 0.02f)
    {
        Clock.Advance(seconds);
        Scenes.Advance(waits: true);
        while (Clock.BeginStep())
            Callbacks.Steps();
        Clock.EndSteps();
        Callbacks.Frames();
        Tween.Advance();
        Loop.Pump();
        Animator.Advance();
        Callbacks.Lates();
        SoundDevice.Frame();
        SceneObject.Bury();
    }

    public static void Frames(int count)
    {
        for (int i = 0; i < count; i++)
            Frame();
    }

    /// <summary>For what comes from outside, such as a web answer: it gets some seconds of real time.</summary>
    public static void Until(Func<bool> hasCome)
    {
        for (int i = 0; !hasCome(); i++)
        {
            Assert.That(i, Is.LessThan(500), "nothing came");
            Frame();
            System.Threading.Thread.Sleep(10);
        }
    }
}
