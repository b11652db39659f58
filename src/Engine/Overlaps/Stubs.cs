namespace Engine;

public class AreaRaycaster : Raycaster { public override void Cast(Pointer pointer, List<Hit> hits) { } }

public class Area : Component
{
    public Vector2 Center { get => throw new NotImplementedException(); set { } }
    public Vector2 Size { get => throw new NotImplementedException(); set { } }
    public float Radius { get => throw new NotImplementedException(); set { } }
    public Vector2[] Points { get => throw new NotImplementedException(); set { } }
    public bool Contains(Vector3 point) => throw new NotImplementedException();
    public bool Overlaps(Area other) => throw new NotImplementedException();
}

public interface IContacts
{
    void OnContact(in Contact contact) { }
    void OnContactEnded(in Contact contact) { }
}

public readonly record struct Contact(Component Mine, Component Other, Vector3 Normal, bool Solid);
