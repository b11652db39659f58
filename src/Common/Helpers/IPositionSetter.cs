namespace CoreUtils.Core;

public interface IPositionSetter
{
    Vector3 position { set; }
}
