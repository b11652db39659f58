namespace Utils.Movers.Core.LerpMove;

/// <summary>What follows without being set: only its speed is.</summary>
public interface ILerpClientVelocity<T>
{
    T lerpPosition { get; }

    Vector3 lerpVelocity { get; set; }

    void OnTerminateJoint();

    void OnRemoveJoint();
}
