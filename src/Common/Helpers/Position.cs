namespace CoreUtils.Core;

public class Position : IPositionGetter, IPositionSetter
{
    public Vector3 position { get; set; }
}
