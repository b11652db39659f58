using Jitter2;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>The physics world. It is made with the first thing that needs it, since most scenes have none.</summary>
internal static class Solids
{
    private static readonly List<Solid> s_all = [];
    private static readonly List<Collider> s_colliders = [];

    private static Jitter2.World? s_world;
    private static int s_tree = -1;

    public static Jitter2.World World => s_world ??= new Jitter2.World
    {
        Gravity = (JVector)Physics.Gravity, SubstepCount = 4, SolverIterations = (4, 2), BroadPhaseFilter = new Pairs(), NarrowPhaseFilter = new InPlane(),
        // Without it piles never come to rest.
        PersistentContactManifold = true,
        // The library meets things in another order after each start of the program, and the same throw would end differently.
        SolveMode = SolveMode.Deterministic,
    };

    public static List<Collider> Colliders => s_colliders;

    public static Solid Add(Body body)
    {
        var solid = new Solid(body.Object, body);
        s_all.Add(solid);
        s_tree = -1;
        return solid;
    }

    public static void Add(Collider collider)
    {
        s_colliders.Add(collider);
        s_tree = -1;
    }

    public static void Remove(Solid solid)
    {
        s_all.Remove(solid);
        foreach (var collider in solid.Colliders)
            collider.Solid = null;
        World.Remove(solid.Rigid);
        s_tree = -1;
        // The library remembers what has moved last, and with it a whole closed scene.
        if (s_all.Count == 0)
            EndWorld();
    }

    public static void Remove(Collider collider)
    {
        s_colliders.Remove(collider);
        SolidContacts.Forget(collider);
        Detach(collider);
    }

    /// <summary>Brings all that code did to objects into the world, so that rays and the next step find it.</summary>
    public static void Settle()
    {
        if (s_tree != SceneObject.TreeVersion)
            Assign();
        foreach (var solid in s_all)
            solid.Follow();
    }

    public static void Step()
    {
        if (s_all.Count == 0 && s_colliders.Count == 0)
            return;
        World.Gravity = (JVector)Physics.Gravity;
        Settle();
        World.Step(Clock.Step, multiThread: false);
        foreach (var solid in s_all)
            solid.Body?.AfterStep();
        SolidContacts.Look();
    }

    /// <summary>After the steps of a frame, or things would stand still in each sixth one.</summary>
    public static void Show()
    {
        foreach (var solid in s_all)
            if (solid.Body is { Kinematic: false })
                solid.Show(Clock.StepShare);
    }

    public static void Reset()
    {
        s_all.Clear();
        s_colliders.Clear();
        SolidContacts.Reset();
        EndWorld();
        s_tree = -1;
        Physics.Gravity = new Vector3(0, -9.81f, 0);
    }

    private static void EndWorld()
    {
        s_world?.Dispose();
        s_world = null;
    }

    // Each collider goes to the nearest body above it.
    private static void Assign()
    {
        foreach (var collider in s_colliders)
        {
            collider.IsHeard = Hears(collider.Object);
            var body = Above(collider.Object);
            if (body is not null)
                collider.IsHeard |= Hears(body.Object);
            if (collider.Solid is { } now && ReferenceEquals(now.Body, body))
                continue;
            Detach(collider);
            var solid = body?.Solid;
            if (solid is null)
                s_all.Add(solid = new Solid(collider.Object, null));
            solid.Colliders.Add(collider);
            solid.Stale();
            collider.Solid = solid;
        }
        s_tree = SceneObject.TreeVersion;
    }

    private static void Detach(Collider collider)
    {
        if (collider.Solid is not { } solid)
            return;
        collider.Solid = null;
        solid.Colliders.Remove(collider);
        if (solid.Body is null)
            Remove(solid);
        else
            solid.Stale();
    }

    private static Body? Above(SceneObject from)
    {
        for (var it = from; it is not null; it = it.Parent)
            foreach (var part in it.Components)
                if (part is Body { Solid: not null } body)
                    return body;
        return null;
    }

    private static bool Hears(SceneObject it)
    {
        foreach (var part in it.Components)
            if (part is IContacts)
                return true;
        return false;
    }

    /// <summary>Who may push whom.</summary>
    private sealed class Pairs : IBroadPhaseFilter
    {
        public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other) => one is not Form { Collider: var a } || other is not Form { Collider: var b }
            || !a.Trigger && !b.Trigger && a.Solid?.Body is not { Collides: false } && b.Solid?.Body is not { Collides: false } && !a.Ignores(b);
    }
}
