namespace Quarn.Core.Asyncs;

public interface IAsyncOperationProgressListener
{
    void Report(float progress);
}
