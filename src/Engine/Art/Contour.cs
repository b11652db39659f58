using SkiaSharp;

namespace Engine;

/// <summary>One line of a shape's outline, piece by piece. The piece before the first is the last.</summary>
internal sealed class Contour
{
    private readonly List<Piece> _pieces = [];

    public int Count => _pieces.Count;

    public Piece this[int index] => _pieces[(index + Count) % Count];

    public SKPoint Start => _pieces[0].Start;

    public SKPoint End => _pieces[^1].End;

    public bool IsClosed => Start == End;

    /// <param name="closesAll">Filled shapes are closed even where their outline doesn't say so.</param>
    public static List<Contour> Of(SKPath shape, bool closesAll)
    {
        var contours = new List<Contour>();
        using var walk = shape.CreateRawIterator();
        var points = new SKPoint[4];
        for (var verb = walk.Next(points); verb != SKPathVerb.Done; verb = walk.Next(points))
        {
            if (verb == SKPathVerb.Move)
                contours.Add(new Contour());
            else if (verb == SKPathVerb.Close)
                contours[^1].Close();
            else
                contours[^1]._pieces.Add(new Piece(verb, points[..(verb == SKPathVerb.Line ? 2 : verb == SKPathVerb.Cubic ? 4 : 3)], verb == SKPathVerb.Conic ? walk.ConicWeight() : 1));
        }
        contours.RemoveAll(contour => contour.Count == 0);
        if (closesAll)
            contours.ForEach(contour => contour.Close());
        return contours;
    }

    public SKPath ToPath()
    {
        using var path = new SKPathBuilder();
        path.MoveTo(Start);
        _pieces.ForEach(piece => piece.AddTo(path));
        if (IsClosed)
            path.Close();
        return path.Detach();
    }

    private void Close()
    {
        if (Count > 0 && !IsClosed)
            _pieces.Add(new Piece(SKPathVerb.Line, [End, Start], 1));
    }

    /// <param name="Weight">Of the middle point of a conic.</param>
    public readonly record struct Piece(SKPathVerb Verb, SKPoint[] Points, float Weight)
    {
        public SKPoint Start => Points[0];

        public SKPoint End => Points[^1];

        /// <summary>Gives the direction at its start.</summary>
        public SKPoint AfterStart => Points[1];

        /// <summary>Gives the direction at its end.</summary>
        public SKPoint BeforeEnd => Points[^2];

        public void AddTo(SKPathBuilder path)
        {
            if (Verb == SKPathVerb.Line)
                path.LineTo(End);
            else if (Verb == SKPathVerb.Quad)
                path.QuadTo(AfterStart, End);
            else if (Verb == SKPathVerb.Conic)
                path.ConicTo(AfterStart, End, Weight);
            else
                path.CubicTo(AfterStart, BeforeEnd, End);
        }
    }
}
