namespace CoreUtils.Core;

public interface IVelocitySetter
{
    Vector3 velocity { set; }
}
