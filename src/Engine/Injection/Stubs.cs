namespace Engine;

public class InjectAttribute : Attribute
{
    public object? Key { get => throw new NotImplementedException(); set { } }
    public bool Optional { get => throw new NotImplementedException(); set { } }
}

public interface IInitialize
{
    void Initialize();
}

public abstract class Installer : Component
{
    public abstract void InstallBindings();
    protected void Bind(object? it, object? key = null) { }
    protected void Bind<T>(params object[] with) where T : class { }
    protected void Bind<TAs, T>(params object[] with) where T : class, TAs { }
    protected void BindCopy<T>(T template, SceneObject? parent = null) where T : Component { }
    protected bool IsBound<T>() => throw new NotImplementedException();
}

public class Scope
{
    public static Scope Of(SceneObject place) => throw new NotImplementedException();
    public T Get<T>(object? key = null) where T : class => throw new NotImplementedException();
    public T Make<T>(params object[] with) where T : class => throw new NotImplementedException();
    public void Inject(object it) { }
}
