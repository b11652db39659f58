namespace Quarn.Core.Patterns;

/// <summary>Gives one shared thing to all scenes. Whoever asks first has it made from his template, and it stays until somebody destroys it.</summary>
public abstract class SingletonBinder<T> : Component where T : Component
{
    [FromScene] private T _prototype;
    private static T? s_instance;

    public T instance
    {
        get
        {
            if (s_instance != null)
                return s_instance;
            s_instance = SceneObject.Copy(_prototype);
            Prepare(s_instance);
            s_instance.Object.Survive();
            return s_instance;
        }
    }

    protected virtual void Prepare(T made) { }
}

/// <summary>The same for what needs values of its own.</summary>
public abstract class SingletonBinder<T, TArgs> : SingletonBinder<T> where T : Component, ISingletonBinderAgs<TArgs>
{
    [FromScene] private TArgs _args;

    protected override void Prepare(T made) => made.SetArgs(_args);
}

public interface ISingletonBinderAgs<in TArgs>
{
    void SetArgs(TArgs args);
}
