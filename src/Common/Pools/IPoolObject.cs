namespace Velko.Pool;

public interface IPoolObject
{
    /// <summary>Handed out, also for the first time.</summary>
    void Reuse();

    /// <summary>Taken back.</summary>
    void Dispose();
}
