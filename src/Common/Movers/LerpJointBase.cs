using Utils.Movers.Core.LerpMove.Internal;

namespace Utils.Movers.Core.LerpMove;

/// <summary>Holds a client to its target. Whoever keeps it can steer, loosen or end the joint.</summary>
public abstract class LerpJointBase<T>(LerpEntry entry)
{
    public event Action? onEqual
    {
        add => entry.onEqual += value;
        remove => entry.onEqual -= value;
    }

    public event Action? onFinish
    {
        add => entry.onFinish += value;
        remove => entry.onFinish -= value;
    }

    /// <summary>A disabled joint stays, and moves nothing.</summary>
    public bool enabled
    {
        get => entry.enabled;
        set => entry.enabled = value;
    }

    public bool isFinish => entry.isFinish;

    public bool isRemoved => entry.isRemoved;

    public abstract ILerpClient<T> target { get; }

    public void SetTargetPosition(T value) => target.lerpPosition = value;

    /// <summary>Ends when the client has arrived.</summary>
    public virtual void Remove() => entry.isRemoved = true;

    /// <summary>Ends where the client is.</summary>
    public virtual void Terminate(TerminateFlags flags = TerminateFlags.None) => entry.isTerminated = true;
}
