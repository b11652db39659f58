namespace Engine;

public sealed class SceneObject : EngineObject
{
    public SceneObject(string name, SceneObject? parent = null) { }
    public string Name { get => throw new NotImplementedException(); set { } }
    public string Tag { get => throw new NotImplementedException(); set { } }
    public int Layer { get => throw new NotImplementedException(); set { } }
    public string Scene { get => throw new NotImplementedException(); }
    public float Opacity { get => throw new NotImplementedException(); set { } }
    public bool Active { get => throw new NotImplementedException(); set { } }
    public bool IsActive { get => throw new NotImplementedException(); }
    public SceneObject? Parent { get => throw new NotImplementedException(); }
    public IReadOnlyList<SceneObject> Children { get => throw new NotImplementedException(); }
    public int Index { get => throw new NotImplementedException(); set { } }
    public void MoveTo(SceneObject? parent, bool keepPlace = true) { }
    public void Survive() { }
    public Vector3 Position { get => throw new NotImplementedException(); set { } }
    public Quaternion Rotation { get => throw new NotImplementedException(); set { } }
    public Vector3 Angles { get => throw new NotImplementedException(); set { } }
    public Vector3 Scale { get => throw new NotImplementedException(); }
    public Vector3 Right { get => throw new NotImplementedException(); set { } }
    public Vector3 Up { get => throw new NotImplementedException(); set { } }
    public Vector3 Forward { get => throw new NotImplementedException(); set { } }
    public Vector3 LocalPosition { get => throw new NotImplementedException(); set { } }
    public Quaternion LocalRotation { get => throw new NotImplementedException(); set { } }
    public Vector3 LocalAngles { get => throw new NotImplementedException(); set { } }
    public Vector3 LocalScale { get => throw new NotImplementedException(); set { } }
    public ref readonly Matrix4x4 ToWorld => throw new NotImplementedException();
    public ref readonly Matrix4x4 ToLocal => throw new NotImplementedException();
    public T Add<T>() where T : Component => throw new NotImplementedException();
    public void Remove(Component part) { }
    public T? Get<T>() where T : class => throw new NotImplementedException();
    public List<T> GetAll<T>() where T : class => throw new NotImplementedException();
    public T? Find<T>(bool inactive = false) where T : class => throw new NotImplementedException();
    public List<T> FindAll<T>(bool inactive = false, List<T>? into = null) where T : class => throw new NotImplementedException();
    public T? FindUp<T>() where T : class => throw new NotImplementedException();
    public List<T> FindAllUp<T>() where T : class => throw new NotImplementedException();
    public static T Copy<T>(T original, SceneObject? parent = null, params object[] with) where T : EngineObject => throw new NotImplementedException();
    public void Destroy() { }
    public T Own<T>(T handle) where T : IDisposable => throw new NotImplementedException();
}

public abstract class Component : EngineObject
{
    public SceneObject Object { get => throw new NotImplementedException(); }
    public bool Enabled { get => throw new NotImplementedException(); set { } }
    public bool IsLive { get => throw new NotImplementedException(); }
    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnStarted() { }
    protected virtual void OnFrame() { }
    protected virtual void OnLateFrame() { }
    protected virtual void OnStep() { }
    protected virtual void OnPaused(bool paused) { }
    protected virtual void OnFocus(bool focused) { }
    protected virtual void OnDestroyed() { }
}

public class FromSceneAttribute : Attribute { }

public class SavedAttribute : Attribute { }

public class NeedsAttribute : Attribute
{
    public NeedsAttribute(params Type[] companions) { }
}
