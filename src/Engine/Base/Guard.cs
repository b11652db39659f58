namespace Engine;

/// <summary>Calls that may fail without stopping whoever calls: the error goes to the log.</summary>
public static class Guard
{
    public static void Run(Action action, object? about = null)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(error, about);
        }
    }

    public static void Run<T>(Action<T> action, T argument, object? about = null)
    {
        try
        {
            action(argument);
        }
        catch (Exception error)
        {
            Log.Error(error, about);
        }
    }
}
