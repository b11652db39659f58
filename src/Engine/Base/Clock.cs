namespace Engine;

public static class Clock
{
    /// <summary>Seconds of one physics step.</summary>
    public const float Step = 0.02f;

    private static float s_delta, s_realDelta;
    private static double s_now, s_sceneStart, s_unstepped;
    private static bool s_inStep;

    /// <summary>0 stops time for everything that isn't marked unscaled.</summary>
    public static float Scale { get; set; } = 1;

    public static int Frame { get; private set; }

    public static float Delta => s_inStep ? Step : s_delta;

    public static float RealDelta => s_inStep ? Step : s_realDelta;

    public static float Now => (float)s_now;

    public static double RealNow { get; private set; }

    public static float SceneNow => (float)(s_now - s_sceneStart);

    /// <summary>How much of the time to the next physics step has gone.</summary>
    internal static float StepShare => (float)(s_unstepped / Step);

    internal static void Advance(float seconds)
    {
        Frame++;
        s_realDelta = seconds;
        s_delta = seconds * Scale;
        RealNow += seconds;
        s_now += s_delta;
        s_unstepped += s_delta;
    }

    /// <summary>Whether another physics step is due; while it runs, Delta is its length.</summary>
    internal static bool BeginStep()
    {
        s_inStep = s_unstepped >= Step;
        if (s_inStep)
            s_unstepped -= Step;
        return s_inStep;
    }

    internal static void EndSteps() => s_inStep = false;

    internal static void BeginScene() => s_sceneStart = s_now;

    internal static void Reset()
    {
        Scale = 1;
        Frame = 0;
        RealNow = s_now = s_sceneStart = s_unstepped = 0;
        s_delta = s_realDelta = 0;
        s_inStep = false;
    }
}
