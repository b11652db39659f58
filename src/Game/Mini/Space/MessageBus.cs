namespace MiniGames.Games.Quarn;

/// <summary>What the parts of the space game tell each other.</summary>
public sealed class MessageBus
{
    /// <summary>The child has disposed of one that counts.</summary>
    public Message HazardDestroyed { get; } = new();

    /// <summary>With the health that is left.</summary>
    public Message<int> PlayerDamaged { get; } = new();

    /// <summary>With the heart that was caught.</summary>
    public Message<SceneObject> PlayerGetHealth { get; } = new();
}

public sealed class Message
{
    public event Action? Receive;

    public void Send() => Receive?.Invoke();
}

public sealed class Message<T>
{
    public event Action<T>? Receive;

    public void Send(T args) => Receive?.Invoke(args);
}
