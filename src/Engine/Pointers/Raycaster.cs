namespace Engine;

/// <summary>Finds what lies under a pointer, for one kind of objects. Switched off, it stops new touches but no begun drag.</summary>
public abstract class Raycaster : Component
{
    private static readonly List<Raycaster> s_live = [];

    /// <summary>None: the one beside it, else the main camera.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Where cameras are equal, the highest rank wins: canvas 3, layout 2, areas 1. Rank 0 gets what nobody else wants.</summary>
    public int Rank { get; set; } = 1;

    internal static IReadOnlyList<Raycaster> Live => s_live;

    /// <summary>The camera it looks through.</summary>
    internal virtual Camera? Eye => Camera != null ? Camera : Object.Get<Camera>() ?? Engine.Camera.Main;

    public abstract void Cast(Pointer pointer, List<Hit> hits);

    internal static void Reset() => s_live.Clear();

    internal override void Enter() => s_live.Add(this);

    internal override void Leave() => s_live.Remove(this);
}
