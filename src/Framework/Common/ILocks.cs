namespace Quarn.Core;

public interface ILocks
{
    void Lock(object key);

    void UnLock(object key);
}
