namespace CoreUtils.Core;

public interface IVelocityGetter
{
    Vector3 velocity { get; }
}
