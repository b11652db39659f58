namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>The line between two stars. It lies down between them by itself.</summary>
public sealed class StarsFigureRay : Component
{
    [FromScene] private int _startNumber;
    [FromScene] private int _finishNumber;
    [FromScene] private StarsFigureRayAnimator _starRayAnimator;
    /// <summary>Drawn from left to right, as long as the way to the other star.</summary>
    [FromScene] private List<Picture> _lines;

    public int StartNumber => _startNumber;

    public int FinishNumber => _finishNumber;

    public bool IsFill { get; private set; }

    public bool IsDotted { get; private set; }

    public void Dotted()
    {
        IsDotted = true;
        _starRayAnimator.Dotted();
    }

    public void Fill()
    {
        IsFill = true;
        _starRayAnimator.Fill();
    }

    public void Hide() => _starRayAnimator.Hide();

    protected override void OnCreated()
    {
        var start = PlaceOf(_startNumber);
        var way = PlaceOf(_finishNumber) - start;
        Object.LocalPosition = start;
        Object.LocalAngles = new Vector3(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        foreach (var line in _lines)
            line.Size = line.Size with { X = way.Length() };
    }

    private Vector3 PlaceOf(int number) => Object.Parent!.FindAll<StarsFigureOrigin>().First(it => it.Number == number).Object.LocalPosition;
}
