namespace Engine;

/// <summary>An operation with a result. A failed one has none and throws nothing.</summary>
public class Operation<T> : Operation
{
    public T? Result { get; private set; }

    internal Action? Releasing { get; set; }

    /// <summary>Also before there was a result.</summary>
    internal bool IsReleased { get; private set; }

    /// <summary>The caller needs the result no longer.</summary>
    public void Release()
    {
        IsReleased = true;
        Releasing?.Invoke();
        Releasing = null;
        Result = default;
    }

    internal void End(T? result, Exception? error = null)
    {
        if (IsDone)
            return;
        Result = result;
        End(error);
    }
}
