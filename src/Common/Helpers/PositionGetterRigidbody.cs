namespace CoreUtils.Core;

public class PositionGetterRigidbody(Body body) : IPositionGetter
{
    public Vector3 position => body.Object.Position;
}
