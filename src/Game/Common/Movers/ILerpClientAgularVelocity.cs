namespace Utils.Movers.Core.LerpMove;

/// <summary>A solid body that follows a rotation by its spin.</summary>
public interface ILerpClientAgularVelocity
{
    Quaternion lerpPosition { get; }

    Vector3 lerpVelocity { get; set; }

    void OnTerminateJoint();

    void OnRemoveJoint();
}
