namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Copies that are made before the game begins, so that nothing is made while it is played.</summary>
public abstract class Pool<T> : Component where T : Component
{
    private readonly Queue<T> items = [];

    [FromScene] public T origin;
    [FromScene] public int count = 10;

    public bool HasValue => items.Count > 0;

    public virtual T? Query()
    {
        if (!items.TryDequeue(out var item))
        {
            Log.Info($"Poll {Object.Name} is empty");
            return null;
        }
        OnItemQuery(item);
        return item;
    }

    public void Return(T item) => items.Enqueue(item);

    protected virtual void OnItemInit(T item) { }

    protected virtual void OnItemQuery(T item) { }

    protected override void OnCreated()
    {
        items.Enqueue(origin);
        for (int i = 1; i < count; i++)
            items.Enqueue(SceneObject.Copy(origin, origin.Object.Parent));
        foreach (var item in items)
            OnItemInit(item);
    }
}

/// <summary>Never runs out: it gives its items in turn, also one that is still in use.</summary>
public abstract class RollPool<T> : Pool<T> where T : Component
{
    public override T? Query()
    {
        var item = base.Query();
        if (item != null)
            Return(item);
        return item;
    }
}
