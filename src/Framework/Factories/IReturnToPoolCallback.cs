namespace Quarn.ZCore.Patterns.PoolFactory;

public delegate void DestroyDelegate<T>(T sender);

/// <summary>Tells its pool when it is done.</summary>
public interface IReturnToPoolCallback<T>
{
    event DestroyDelegate<T> ReturnToPool;
}
