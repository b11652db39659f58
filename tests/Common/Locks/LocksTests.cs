using Utils.Core;

namespace Tests.Game.Common;

public class LocksTests
{
    [Test]
    public void ListenersHearOnlyTheFirstLockAndTheLastRelease()
    {
        var calls = new List<string>();
        var locks = new Utils.Core.Locks();
        locks.onLock += _ => calls.Add($"lock {locks.isLocked}");
        locks.onUnlock += _ => calls.Add("unlock");

        locks.Add("A");
        locks.Add("A");
        locks.Deny("B", true);
        locks.Remove("A");
        Assert.That(calls, Is.EqualTo(new[] { "lock False" }));
        locks.Allow("B", true);
        Assert.That(calls, Is.EqualTo(new[] { "lock False", "unlock" }));
    }

    [Test]
    public void AMaskUnlocksWhenItsLastBitGoes()
    {
        var calls = new List<string>();
        var locks = new LocksIntMask();
        locks.onLock += _ => calls.Add("lock");
        locks.onUnlock += _ => calls.Add("unlock");
        locks.SetLockAllowed(~1, false);

        locks.AddMask(2);
        Assert.That(locks.HasLock(2), Is.False, "not allowed");
        locks.AddMask(3);
        locks.RemoveMask(6);
        Assert.That(locks.HasLock(3));
        locks.RemoveMask(1);
        locks.RemoveMask(2);
        Assert.That(calls, Is.EqualTo(new[] { "lock", "unlock" }));
    }
}
