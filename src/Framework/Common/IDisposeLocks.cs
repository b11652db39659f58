namespace Quarn.Core;

public interface IDisposeLocks
{
    IDisposable Lock();
}
