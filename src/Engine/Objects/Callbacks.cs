namespace Engine;

/// <summary>Calls the components' callbacks, type by type. An error stops neither the frame nor the other components.</summary>
internal static class Callbacks
{
    private static readonly Dictionary<Type, Crew> s_byType = [];
    private static readonly List<Crew> s_crews = [];
    private static readonly List<Component> s_starting = [];

    public static void Add(Component component)
    {
        if (!s_byType.TryGetValue(component.GetType(), out var crew))
        {
            s_byType[component.GetType()] = crew = new Crew(component.GetType());
            s_crews.Add(crew);
        }
        crew.Add(component);
        if (component.IsStarted)
            return;
        if (crew.Starts)
            s_starting.Add(component);
        else
            component.IsStarted = true;
    }

    public static void Remove(Component component) => component.Crew?.Remove(component);

    /// <summary>One of the callbacks. A struct, so that the runtime makes a walk of its own for each, without a call in between.</summary>
    private interface ICallback
    {
        static abstract bool Has(Crew crew);

        void Call(Component component);
    }

    public static void Steps() => Run(new StepCallback());

    public static void Frames()
    {
        // The list may grow meanwhile: what a start callback makes starts in the same frame.
        for (int i = 0; i < s_starting.Count; i++)
        {
            var component = s_starting[i];
            if (component.IsStarted || !component.IsEntered || component.IsGone)
                continue;
            component.IsStarted = true;
            Guard.Run(component.RunStarted, component);
        }
        s_starting.Clear();
        Run(new FrameCallback());
    }

    public static void Lates() => Run(new LateFrameCallback());

    public static void Paused(bool paused) => Run(new PausedCallback(paused));

    public static void Focus(bool focused) => Run(new FocusCallback(focused));

    public static void Reset()
    {
        s_byType.Clear();
        s_crews.Clear();
        s_starting.Clear();
    }

    private static void Run<T>(T callback) where T : struct, ICallback
    {
        for (int i = 0; i < s_crews.Count; i++)
        {
            var crew = s_crews[i];
            if (!T.Has(crew))
                continue;
            crew.Tidy();
            // Who comes meanwhile is called from the next frame on.
            for (int next = 0, count = crew.Count; next < count;)
                Run(callback, crew, ref next, count);
        }
    }

    // Until the end or the first error: entering a guarded block for each component would cost more than most callbacks.
    private static void Run<T>(T callback, Crew crew, ref int next, int count) where T : struct, ICallback
    {
        Component? called = null;
        try
        {
            while (next < count)
            {
                if (crew[next++] is not { IsStarted: true } component)
                    continue;
                called = component;
                callback.Call(component);
            }
        }
        catch (Exception error)
        {
            Log.Error(error, called);
        }
    }

    private readonly struct StepCallback : ICallback
    {
        public static bool Has(Crew crew) => crew.Steps;

        public void Call(Component component) => component.RunStep();
    }

    private readonly struct FrameCallback : ICallback
    {
        public static bool Has(Crew crew) => crew.Frames;

        public void Call(Component component) => component.RunFrame();
    }

    private readonly struct LateFrameCallback : ICallback
    {
        public static bool Has(Crew crew) => crew.Lates;

        public void Call(Component component) => component.RunLateFrame();
    }

    private readonly struct PausedCallback(bool paused) : ICallback
    {
        public static bool Has(Crew crew) => crew.Pauses;

        public void Call(Component component) => component.RunPaused(paused);
    }

    private readonly struct FocusCallback(bool focused) : ICallback
    {
        public static bool Has(Crew crew) => crew.Focuses;

        public void Call(Component component) => component.RunFocus(focused);
    }
}
