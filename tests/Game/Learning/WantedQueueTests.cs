using RodIroze.Games.StarsFigures;

namespace Tests.Game.Learning;

public class WantedQueueTests
{
    [TestCase("A B C", 3)]
    [TestCase("A B C D A", 3)]
    [TestCase("A B C D E A", 4)]
    public void EverythingComesAndNobodyWaitsLongForTheWantedOne(string items, int most)
    {
        string[] all = items.Split(' ');
        var queue = new WantedQueue(all, "A");
        int others = 0;
        for (int pass = 0; pass < 200; pass++)
        {
            string[] given = [.. all.Select(_ => queue.Dequeue())];
            Assert.That(given, Is.EquivalentTo(all));
            foreach (string item in given)
                Assert.That(others = item == "A" ? 0 : others + 1, Is.LessThanOrEqualTo(most));
        }
    }
}
