namespace Engine;

/// <summary>Finds the colliders under a pointer. The nearest one gets the touch.</summary>
public class ColliderRaycaster : Raycaster
{
    private const int Most = 100;

    private readonly Hit[] _found = new Hit[Most];

    public override void Cast(Pointer pointer, List<Hit> hits)
    {
        if (Eye is not { } eye)
            return;
        int count = Physics.Cast(eye.ScreenRay(pointer.Position), _found, eye.Sees);
        for (int i = 0; i < count; i++)
            // Fingers mean the very thing that they touch, not what carries it.
            hits.Add(_found[i] with { Object = _found[i].Part!.Object });
        Array.Clear(_found, 0, count);
    }
}
