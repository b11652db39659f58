namespace CoreUtils.Core;

public interface IPositionGetter
{
    Vector3 position { get; }
}
