namespace Utils.Motions;

public interface IMoverVelocity
{
    void SetMoveVelocity(float value);
}
