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

    public static void Steps() => Run(static crew => crew.Steps, static component => component.RunStep());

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
        Run(static crew => crew.Frames, static component => component.RunFrame());
    }

    public static void Lates() => Run(static crew => crew.Lates, static component => component.RunLateFrame());

    public static void Paused(bool paused)
    {
        if (paused)
            Run(static crew => crew.Pauses, static component => component.RunPaused(true));
        else
            Run(static crew => crew.Pauses, static component => component.RunPaused(false));
    }

    public static void Focus(bool focused)
    {
        if (focused)
            Run(static crew => crew.Focuses, static component => component.RunFocus(true));
        else
            Run(static crew => crew.Focuses, static component => component.RunFocus(false));
    }

    public static void Reset()
    {
        s_byType.Clear();
        s_crews.Clear();
        s_starting.Clear();
    }

    private static void Run(Func<Crew, bool> has, Action<Component> call)
    {
        for (int i = 0; i < s_crews.Count; i++)
        {
            var crew = s_crews[i];
            if (!has(crew))
                continue;
            crew.Tidy();
            // Who comes meanwhile is called from the next frame on.
            for (int k = 0, count = crew.Count; k < count; k++)
            {
                if (crew[k] is not { IsStarted: true } component)
                    continue;
                try
                {
                    call(component);
                }
                catch (Exception error)
                {
                    Log.Error(error, component);
                }
            }
        }
    }
}
