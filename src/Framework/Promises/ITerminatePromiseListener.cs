namespace Quarn.Core.Asyncs;

/// <summary>Something a flow can wait for. When the flow is terminated it is told and gives up.</summary>
public interface ITerminatePromiseListener
{
    bool IsCompleted { get; }

    void OnTerminatePromise();
}
