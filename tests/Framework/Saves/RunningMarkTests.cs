using Quarn.Storage;

namespace Tests.Framework.Saves;

public class RunningMarkTests
{
    [Test]
    public void ASecondCopyCallsTheFirstAndTheNextStartHearsNothingOfIt()
    {
        using var heard = new System.Threading.SemaphoreSlim(0);
        string folder = Directory.CreateTempSubdirectory("quarn").FullName;
        using (var first = new RunningMark(folder))
        {
            first.Listen(() => heard.Release());
            using var second = new RunningMark(folder);
            Assert.That((first.IsHeldElsewhere, second.IsHeldElsewhere), Is.EqualTo((false, true)));
            second.Call();
            Assert.That(heard.Wait(TimeSpan.FromSeconds(20)));
        }
        using (var deaf = new RunningMark(folder))
            new RunningMark(folder).Call();
        using (var next = new RunningMark(folder))
        {
            next.Listen(() => heard.Release());
            Assert.That(heard.Wait(TimeSpan.FromSeconds(1)), Is.False);
        }
        Directory.Delete(folder, recursive: true);
    }
}
