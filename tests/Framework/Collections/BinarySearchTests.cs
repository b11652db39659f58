using Quarn.Core;
using Quarn.Core.BinarySearch;

namespace Tests.Framework.Collections;

public class BinarySearchTests
{
    [Test]
    public void FindsWhatASearchOfAllWouldFindWithLessWork()
    {
        var dice = new Random(7);
        var search = new BinarySearchFloat<int>(6);
        var all = Enumerable.Range(0, 500).Select(i => search.AddEntry(Stretch(2), i)).ToArray();
        search.Build();
        var found = new List<BinarySearchEntry<int>>();
        for (int i = 0; i < 50; i++)
        {
            var query = Stretch(5);
            search.GetEntries(query, found);
            Assert.That(found, Is.EquivalentTo(all.Where(it => it.Range.max >= query.min && it.Range.min <= query.max)));
            Assert.That(search.Statistics.nodesIterations, Is.LessThan(60), "of 127");
        }

        RangeFloat Stretch(float length)
        {
            float start = dice.NextSingle() * 100;
            return new RangeFloat(start, start + dice.NextSingle() * length);
        }
    }
}
