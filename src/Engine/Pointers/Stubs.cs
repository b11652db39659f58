namespace Engine;

public static class Pointers
{
    public static IReadOnlyList<Pointer> Down { get => throw new NotImplementedException(); }
    public static float Threshold { get => throw new NotImplementedException(); set { } }
    public static bool Enabled { get => throw new NotImplementedException(); set { } }
}

public class Pointer
{
    public int Id { get => throw new NotImplementedException(); }
    public Vector2 Position { get => throw new NotImplementedException(); }
    public Vector2 Start { get => throw new NotImplementedException(); }
    public Vector2 Moved { get => throw new NotImplementedException(); }
    public bool IsDragging { get => throw new NotImplementedException(); }
    public bool IsPrimary { get => throw new NotImplementedException(); }
    public SceneObject? Pressed { get => throw new NotImplementedException(); }
    public Hit Hit { get => throw new NotImplementedException(); }
    public Camera? Camera { get => throw new NotImplementedException(); }
}

public interface IPressable
{
    void OnPointerDown(Pointer pointer);
}

public interface IReleasable
{
    void OnPointerUp(Pointer pointer);
}

public interface IClickable
{
    void OnPointerClick(Pointer pointer);
}

public interface IHoverable
{
    void OnPointerEnter(Pointer pointer) { }
    void OnPointerExit(Pointer pointer) { }
}

public interface IDraggable
{
    void OnBeginDrag(Pointer pointer) { }
    void OnDrag(Pointer pointer) { }
    void OnEndDrag(Pointer pointer) { }
}

public interface IDropTarget
{
    void OnDrop(Pointer pointer);
}

public record struct Hit(SceneObject Object, Component? Part, Vector3 Point, Vector3 Normal, float Distance, Vector2 Uv);

public abstract class Raycaster : Component
{
    public Camera? Camera { get => throw new NotImplementedException(); set { } }
    public int Rank { get => throw new NotImplementedException(); set { } }
    public abstract void Cast(Pointer pointer, List<Hit> hits);
}

public class Backdrop : Raycaster { public override void Cast(Pointer pointer, List<Hit> hits) { } }
