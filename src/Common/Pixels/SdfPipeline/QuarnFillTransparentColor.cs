/*
 * Spreads colour breadth-first over a copy of the picture: pixels below AlphaCutoff beside opaque
 * ones are queued first, and each takes the mean colour of its opaque neighbours, then counts as
 * opaque itself.
 */
namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>Colours spread into what is clear, which stays so: then nothing dark shines through at soft edges.</summary>
public sealed class QuarnFillTransparentColor : QuarnSdfPreProcessorConfig
{
    public override RGBAImage Process(RGBAImage image)
    {
        var filled = Change(image, color => color);
        var pixels = filled.Pixels;
        bool[] isOpaque = [.. pixels.Select(color => color.A >= AlphaCutoff)], isQueued = new bool[pixels.Length];
        var queue = new Queue<int>();
        // With no opaque pixel nothing is queued, and the copy keeps its colours.
        for (int i = 0; i < pixels.Length; i++)
            if (!isOpaque[i] && Neighbours(i).Any(next => isOpaque[next]))
                Add(i);
        while (queue.TryDequeue(out int at))
        {
            var sum = Vector3.Zero;
            int count = 0;
            foreach (int next in Neighbours(at))
            {
                if (isOpaque[next])
                    (sum, count) = (sum + new Vector3(pixels[next].R, pixels[next].G, pixels[next].B), count + 1);
                else if (!isQueued[next])
                    Add(next);
            }
            // The count is at least 1: a pixel is queued beside an opaque one, or by one that
            // turns opaque before the next is taken.
            sum /= count;
            (pixels[at], isOpaque[at]) = (new Color(sum.X, sum.Y, sum.Z, pixels[at].A), true);
        }
        return filled;

        IEnumerable<int> Neighbours(int at) => Regions.Neighbours(at, pixels.Length, image.Width);

        void Add(int at)
        {
            queue.Enqueue(at);
            isQueued[at] = true;
        }
    }
}
