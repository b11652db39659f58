namespace Quarn.Core;

public interface IDisposables
{
    T Add<T>(T item);
}
