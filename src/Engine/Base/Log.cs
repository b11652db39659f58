namespace Engine;

/// <summary>One line an event on the error output and, while the program runs, in its log file.</summary>
public static class Log
{
    private static readonly Lock s_lock = new();

    /// <summary>Raised for every error. Tests listen.</summary>
    public static event Action<string>? Failed;

    /// <summary>Where the lines are kept for whoever looks into it later.</summary>
    internal static string? File { get; set; }

    public static void Info(string text, object? about = null) => Write("info", text, about);

    public static void Warning(string text, object? about = null) => Write("warning", text, about);

    public static void Error(string text, object? about = null)
    {
        // Not inside the call: without listeners nothing would be written.
        string line = Write("error", text, about);
        Failed?.Invoke(line);
    }

    /// <summary>Says nothing of a flow that woke after its own object was destroyed. `about`: whose error it is.</summary>
    public static void Error(Exception error, object? about = null)
    {
        if (error.GetBaseException() is GoneException && about is null or EngineObject { IsGone: true })
            return;
        Error(error.ToString(), about);
    }

    internal static void Reset()
    {
        Failed = null;
        File = null;
    }

    private static string Write(string kind, string text, object? about)
    {
        string place = about switch
        {
            null => "",
            Component component => $"{component.Path}: ",
            SceneObject sceneObject => $"{sceneObject.Path}: ",
            _ => $"{about}: ",
        };
        string line = place + text;
        lock (s_lock)
        {
            Console.Error.WriteLine($"{kind}: {line}");
            if (File != null)
                Keep(File, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff}  {kind}: {line}");
        }
        return line;
    }

    private static void Keep(string file, string line)
    {
        try
        {
            Folders.AddLine(file, line);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The error output has it, and the next line may find room again.
        }
    }
}
