namespace Engine;

/// <summary>
/// Flat meshes in the shape of a picture, by its name: `jigsaw/side-1`. The texture of the same name fits them. What shall look like one piece overlaps a little.
/// With `rim=2` the edge fades out over so many pixels of the drawing instead of one, with `rim=0` it is hard.
/// With `grid=0.2` the mesh is a grid of such cells that covers the shape, for painting on its points; then the texture gives the edge.
/// </summary>
internal static class Cutout
{
    // Which cells a shape touches needs few pixels, and a mouth full of teeth has many grids.
    private const float Fineness = 4, GridFineness = 1;
    private const int MostPixels = 2048;

    public static Mesh? Find(string name, string folder)
    {
        int mark = name.IndexOf('?');
        float rim = 1, grid = 0;
        foreach (string wish in mark < 0 ? [] : name[(mark + 1)..].Split('&'))
        {
            string[] pair = wish.Split('=', 2);
            if (pair[0] == "rim")
                rim = Outline.Number(pair[^1]);
            else if (pair[0] == "grid")
                grid = Outline.Number(pair[^1]);
            else
                throw new FormatException($"'{wish}' is no wish for a mesh; there are rim and grid");
        }
        return Pictures.Find(mark < 0 ? name : name[..mark], folder) is { } sprite ? Of(sprite, grid > 0 ? GridFineness : Fineness, rim, grid) : null;
    }

    /// <param name="fineness">Pixels for each pixel of the drawing.</param>
    public static Mesh Of(Sprite sprite, float fineness, float rim, float grid = 0)
    {
        float side = MathF.Max(sprite.Body.Width, sprite.Body.Height) * Pictures.DrawingUnit;
        var picture = sprite.Sketch is { } sketch ? Raster.Whole(sketch.Value, MathF.Min(fineness, MostPixels / side)) : sprite.Texture;
        byte[] alpha = new byte[picture.Width * picture.Height];
        var pixels = picture.Pixels;
        for (int i = 0; i < alpha.Length; i++)
            alpha[i] = pixels[i * 4 + 3];
        var silhouette = new Silhouette(alpha, picture.Width, picture.Height);
        var pixel = new Vector2(sprite.Body.Width / picture.Width, sprite.Body.Height / picture.Height);
        var mesh = grid > 0 ? Grid(silhouette, sprite.Body, grid, pixel) : Cut(silhouette.Lines(), sprite.Body, pixel, rim / Pictures.DrawingUnit);
        mesh.Uv = [.. mesh.Points.Select(point => new Vector2((point.X - sprite.Body.X) / sprite.Body.Width, (point.Y - sprite.Body.Y) / sprite.Body.Height))];
        return mesh;
    }

    private static Mesh Grid(Silhouette silhouette, Rect body, float cell, Vector2 pixel)
    {
        var places = new Dictionary<(int, int), int>();
        var points = new List<Vector3>();
        var triangles = new List<int>();
        for (int y = 0; y * cell < body.Height; y++)
        {
            for (int x = 0; x * cell < body.Width; x++)
            {
                if (!silhouette.Fills((int)(x * cell / pixel.X), (int)(y * cell / pixel.Y), (int)MathF.Ceiling((x + 1) * cell / pixel.X), (int)MathF.Ceiling((y + 1) * cell / pixel.Y)))
                    continue;
                int a = Point(x, y), b = Point(x + 1, y), c = Point(x + 1, y + 1), d = Point(x, y + 1);
                triangles.AddRange([a, b, c, a, c, d]);
            }
        }
        return new Mesh { Points = [.. points], Triangles = [.. triangles] };

        int Point(int x, int y)
        {
            if (places.TryGetValue((x, y), out int place))
                return place;
            points.Add(new Vector3(body.X + x * cell, body.Y + y * cell, 0));
            return places[(x, y)] = points.Count - 1;
        }
    }

    private static Mesh Cut(List<Vector2[]> lines, Rect body, Vector2 pixel, float rim)
    {
        var points = new List<Vector2>();
        var rings = new List<int[]>();
        foreach (var line in lines)
        {
            rings.Add([.. Enumerable.Range(points.Count, line.Length)]);
            points.AddRange(line.Select(point => new Vector2(body.X, body.Y) + point * pixel));
        }
        var triangles = new List<int>();
        var holes = rings.Where(ring => Area(points, ring) < 0).ToList();
        foreach (int[] ring in rings.Except(holes))
            // Before the lines are moved: blunt tips would cross themselves.
            triangles.AddRange(new Triangles(points).Fill(ring, holes.FindAll(hole => IsInside(points[hole[0]], points, ring))));
        if (rim <= 0)
            return new Mesh { Points = [.. points.Select(point => new Vector3(point, 0))], Triangles = [.. triangles] };
        int count = points.Count;
        foreach (int[] ring in rings)
            for (int i = 0; i < ring.Length; i++)
            {
                int here = ring[i], next = ring[(i + 1) % ring.Length];
                triangles.AddRange([here, count + here, count + next, here, count + next, next]);
            }
        return new Mesh
        {
            Points = [.. Moved(points, rings, -rim / 2).Concat(Moved(points, rings, rim / 2)).Select(point => new Vector3(point, 0))],
            Colors = [.. Enumerable.Repeat(Color.White, count), .. Enumerable.Repeat(Color.White with { A = 0 }, count)],
            Triangles = [.. triangles],
        };
    }

    // All lines that much farther out.
    private static List<Vector2> Moved(List<Vector2> points, List<int[]> rings, float by)
    {
        var moved = new List<Vector2>(points);
        foreach (int[] ring in rings)
            for (int i = 0; i < ring.Length; i++)
            {
                var here = points[ring[i]];
                Vector2 before = Vector2.Normalize(here - points[ring[(i + ring.Length - 1) % ring.Length]]), after = Vector2.Normalize(points[ring[(i + 1) % ring.Length]] - here);
                var along = Vector2.Normalize(before + after);
                moved[ring[i]] = here + new Vector2(along.Y, -along.X) * by / MathF.Max(0.4f, Vector2.Dot(along, after));
            }
        return moved;
    }

    private static float Area(List<Vector2> points, int[] ring) => ring.Select((here, i) => Triangles.Side(Vector2.Zero, points[here], points[ring[(i + 1) % ring.Length]])).Sum();

    private static bool IsInside(Vector2 it, List<Vector2> points, int[] ring)
    {
        bool isInside = false;
        for (int i = 0; i < ring.Length; i++)
        {
            Vector2 a = points[ring[i]], b = points[ring[(i + 1) % ring.Length]];
            if (a.Y > it.Y != b.Y > it.Y && it.X < a.X + (it.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X))
                isInside = !isInside;
        }
        return isInside;
    }
}
