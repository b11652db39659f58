namespace Utils.Movers.Core.LerpMove;

public class VelocityJointConfig
{
    public float velocityScale = 2;
    public float velocityLimit = 20;
    public float terminateVelocityLimit = 5;
    public float removeVelocityLimit = 5;

    /// <inheritdoc cref="LerpConfig.k"/>
    public float k = 10;

    /// <inheritdoc cref="LerpConfig.eps"/>
    public float eps = 0.001f;

    public VelocityJointConfig Clone() => (VelocityJointConfig)MemberwiseClone();
}
