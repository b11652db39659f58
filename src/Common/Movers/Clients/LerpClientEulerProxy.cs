using Utils.Movers.Core.LerpMove;

namespace Utils.Movers.Core;

/// <summary>Keeps the degrees itself: they never wrap at 360.</summary>
public class LerpClientEulerProxy : ILerpClient<Vector3>
{
    private readonly SceneObject _object;
    private Vector3 _value;

    public LerpClientEulerProxy(SceneObject it)
    {
        _object = it;
        Sync();
    }

    public Vector3 lerpPosition
    {
        get => _value;
        set
        {
            _value = value;
            _object.Angles = value;
        }
    }

    public void Sync() => _value = _object.Angles;
}
