namespace Utils.Core;

public interface ILocksListener
{
    void OnLock(LocksBase locks);

    void OnUnlock(LocksBase locks);
}
