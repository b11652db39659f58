namespace Quarn.Core.Asyncs;

/// <summary>Something that the timeline will do.</summary>
public abstract class ActionToken
{
    public bool invoked { get; private protected set; }

    public bool cancelled { get; private set; }

    public void Cancel() => cancelled = true;
}
