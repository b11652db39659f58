namespace CoreUtils.Stupid;

/// <summary>Stays upright, however its parents turn.</summary>
public class FixedRotation : Component
{
    protected override void OnFrame() => Object.Rotation = Quaternion.Identity;
}
