namespace Engine;

/// <summary>The main thread's work between the callbacks.</summary>
public static class Loop
{
    private static readonly MainThread s_context = new();

    public static int FrameRate { get; set; } = 60;

    /// <summary>The screen doesn't go dark while the program is in front.</summary>
    public static bool KeepAwake { get; set; }

    /// <summary>Raised once before the program ends, while everything still works.</summary>
    public static event Action? Quitting;

    internal static bool IsQuitting { get; private set; }

    /// <summary>Does the work at the next pump, like everything that goes through SynchronizationContext.Current.</summary>
    public static void Post(Action work) => s_context.Post(static action => ((Action)action!)(), work);

    /// <summary>Ends the program in order after this frame.</summary>
    public static void Quit() => IsQuitting = true;

    internal static void RaiseQuitting()
    {
        foreach (var listener in Quitting?.GetInvocationList() ?? [])
            Guard.Run((Action)listener);
    }

    internal static void Pump() => s_context.Pump();

    /// <summary>Makes the calling thread the main thread.</summary>
    internal static void Reset()
    {
        FrameRate = 60;
        KeepAwake = false;
        Quitting = null;
        IsQuitting = false;
        s_context.Claim();
    }
}
