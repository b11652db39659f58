namespace Engine;

/// <summary>Sets its active children beside each other, centred.</summary>
public class Row : Component
{
    private static readonly List<Row> s_live = [];

    /// <summary>Under each other instead.</summary>
    public bool Upright { get; set; }

    public float Gap { get; set; }

    /// <summary>Its own frame becomes as long as the row.</summary>
    public bool Fits { get; set; }

    internal static void ArrangeAll()
    {
        foreach (var row in s_live)
            row.Arrange();
    }

    internal static void Reset() => s_live.Clear();

    internal override void Enter() => s_live.Add(this);

    internal override void Leave() => s_live.Remove(this);

    private void Arrange()
    {
        float length = -Gap;
        // By index, here and below: a list behind an interface allocates for each walk.
        for (int i = 0; i < Object.Children.Count; i++)
            if (Object.Children[i] is { Active: true } child && child.Get<Frame>() is { } frame)
                length += Length(frame) + Gap;
        var own = Object.Get<Frame>();
        if (Fits && own != null)
            own.Size = Upright ? own.Size with { Y = length } : own.Size with { X = length };
        var center = own?.Box.Center ?? Vector2.Zero;
        float place = Upright ? center.Y + length / 2 : center.X - length / 2;
        for (int i = 0; i < Object.Children.Count; i++)
        {
            var child = Object.Children[i];
            if (!child.Active || child.Get<Frame>() is not { } frame)
                continue;
            var box = frame.Box;
            if (Upright)
                child.LocalPosition = child.LocalPosition with { Y = place - box.Y - box.Height };
            else
                child.LocalPosition = child.LocalPosition with { X = place - box.X };
            place += (Length(frame) + Gap) * (Upright ? -1 : 1);
        }
    }

    private float Length(Frame frame) => Upright ? frame.Box.Height : frame.Box.Width;
}
