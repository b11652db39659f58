namespace Engine;

/// <summary>Finds the border between clear and coloured pixels, as closed lines with the colour on their left.</summary>
/// <param name="alpha">Row by row, the bottom one first.</param>
internal sealed class Silhouette(byte[] alpha, int width, int height)
{
    private const float Half = 127.5f;
    /// <summary>Points that change the line by less, in pixels, are left out.</summary>
    private const float Least = 0.35f;
    /// <summary>The longest cut across a corner, in pixels.</summary>
    private const float Blunt = 2;

    /// <summary>Whether anything is coloured between these pixels.</summary>
    public bool Fills(int left, int bottom, int right, int top)
    {
        for (int y = Math.Max(0, bottom); y < Math.Min(height, top); y++)
            for (int x = Math.Max(0, left); x < Math.Min(width, right); x++)
                if (alpha[y * width + x] > Half)
                    return true;
        return false;
    }

    /// <summary>In pixels from the lower left. Outer lines go against the clock, holes with it.</summary>
    public List<Vector2[]> Lines()
    {
        // From each place where the border crosses the way from one pixel to the next, to the following one.
        var next = new Dictionary<(int X, int Y, bool Upright), (int X, int Y, bool Upright)>();
        for (int y = -1; y < height; y++)
            for (int x = -1; x < width; x++)
                Link(next, x, y);
        var lines = new List<Vector2[]>();
        while (next.Count > 0)
        {
            var start = next.Keys.First();
            var line = new List<Vector2>();
            for (var at = start; next.Remove(at, out var following); at = following)
                line.Add(Place(at));
            if (Simple(line) is { Length: > 2 } simple)
                lines.Add(simple);
        }
        return lines;
    }

    // Within the square between four pixels.
    private void Link(Dictionary<(int, int, bool), (int, int, bool)> next, int x, int y)
    {
        (int, int, bool) bottom = (x, y, false), top = (x, y + 1, false), left = (x, y, true), right = (x + 1, y, true);
        int corners = (At(x, y) > Half ? 1 : 0) | (At(x + 1, y) > Half ? 2 : 0) | (At(x + 1, y + 1) > Half ? 4 : 0) | (At(x, y + 1) > Half ? 8 : 0);
        switch (corners)
        {
            case 1: next[bottom] = left; break;
            case 2: next[right] = bottom; break;
            case 3: next[right] = left; break;
            case 4: next[top] = right; break;
            case 5: (next[bottom], next[top]) = (left, right); break;
            case 6: next[top] = bottom; break;
            case 7: next[top] = left; break;
            case 8: next[left] = top; break;
            case 9: next[bottom] = top; break;
            case 10: (next[right], next[left]) = (bottom, top); break;
            case 11: next[right] = top; break;
            case 12: next[left] = right; break;
            case 13: next[bottom] = right; break;
            case 14: next[left] = bottom; break;
        }
    }

    // Half-covered pixels tell where in between the border runs.
    private Vector2 Place((int X, int Y, bool Upright) crossing)
    {
        var (x, y, isUpright) = crossing;
        float from = At(x, y), to = isUpright ? At(x, y + 1) : At(x + 1, y), share = (Half - from) / (to - from);
        return new Vector2(x + 0.5f, y + 0.5f) + (isUpright ? new Vector2(0, share) : new Vector2(share, 0));
    }

    private float At(int x, int y) => x < 0 || y < 0 || x >= width || y >= height ? 0 : alpha[y * width + x];

    // Pixels blunt the corners: where two long sides almost meet, they do.
    private static void Sharpen(List<Vector2> line)
    {
        for (int i = 0; i < line.Count && line.Count > 3; i++)
        {
            int next = (i + 1) % line.Count;
            Vector2 from = line[(i + line.Count - 1) % line.Count], here = line[i], there = line[next], to = line[(i + 2) % line.Count];
            float gap = Vector2.Distance(here, there);
            if (gap > Blunt || Vector2.Distance(from, here) < 2 * gap || Vector2.Distance(there, to) < 2 * gap)
                continue;
            Vector2 along = here - from, back = there - to;
            float turn = along.X * back.Y - along.Y * back.X;
            var tip = here + along * (((there.X - here.X) * back.Y - (there.Y - here.Y) * back.X) / turn);
            if (!(Vector2.Distance(tip, here) < 2 * Blunt))
                continue;
            line[i] = tip;
            line.RemoveAt(next);
        }
    }

    // Keeps the points that matter: between two kept ones, the farthest from their connection.
    private static Vector2[] Simple(List<Vector2> line)
    {
        int far = 0;
        for (int i = 1; i < line.Count; i++)
            if (Vector2.DistanceSquared(line[i], line[0]) > Vector2.DistanceSquared(line[far], line[0]))
                far = i;
        var kept = new List<Vector2>();
        Keep(0, far);
        Keep(far, line.Count);
        Sharpen(kept);
        return [.. kept];

        void Keep(int first, int last)
        {
            Vector2 from = line[first], way = line[last % line.Count] - from;
            int most = first;
            float distance = Least;
            for (int i = first + 1; i < last; i++)
            {
                var aside = line[i] - from;
                float away = way == Vector2.Zero ? aside.Length() : MathF.Abs(way.X * aside.Y - way.Y * aside.X) / way.Length();
                if (away > distance)
                    (most, distance) = (i, away);
            }
            if (most == first)
            {
                kept.Add(from);
                return;
            }
            Keep(first, most);
            Keep(most, last);
        }
    }
}
