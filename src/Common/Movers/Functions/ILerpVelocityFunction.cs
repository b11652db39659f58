namespace Utils.Movers.Core.LerpMove;

public interface ILerpVelocityFunction<T, TV>
{
    TV GetVelocity(T a, T b, float dt);
}
