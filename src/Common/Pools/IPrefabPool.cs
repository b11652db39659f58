namespace CoreUtils.Core.Collections;

/// <summary>Hands out copies of one template and takes them back.</summary>
public interface IPrefabPool<T>
{
    PrefabsPoolItem<T> Spawn();

    void Return(PrefabsPoolItem<T> item);
}

public interface IUserDataFactory<out T>
{
    T Create();
}

public class UserDataFactoryDefault<T> : IUserDataFactory<T> where T : new()
{
    public T Create() => new();
}
