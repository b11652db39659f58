namespace Engine;

/// <summary>Sets its active children beside each other, centred.</summary>
public class Row : Component
{
    private static readonly List<Row> s_live = [];

    public float Gap { get; set; }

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
                length += frame.Box.Width + Gap;
        float place = (Object.Get<Frame>()?.Box.Center.X ?? 0) - length / 2;
        for (int i = 0; i < Object.Children.Count; i++)
        {
            var child = Object.Children[i];
            if (!child.Active || child.Get<Frame>() is not { } frame)
                continue;
            var box = frame.Box;
            child.LocalPosition = child.LocalPosition with { X = place - box.X };
            place += box.Width + Gap;
        }
    }
}
