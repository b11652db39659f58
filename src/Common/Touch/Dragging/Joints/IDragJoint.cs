using Utils.Movers.Core.LerpMove;

namespace Utils.Motions.Core.DragDrop;

/// <summary>Takes a value to its target, while active.</summary>
public interface IDragJoint<T>
{
    T targetPosition { get; }

    bool isActive { get; }

    void SetTarget(T value);

    /// <summary>Follows something that moves by itself.</summary>
    void SetTarget(ILerpClient<T> client);

    void Activate();

    void Terminate(TerminateFlags flags);
}

public interface IDragJoint : IDragJoint<Vector3>
{
    event Action? onFinish;

    event Action? onEqual;

    /// <summary>Ends on arrival.</summary>
    void Remove();
}

public interface IDragRotationJoint : IDragJoint<Quaternion>;
