using Utils.Motions;

namespace Zuraverov.Rooms;

/// <summary>Lets the camera go as far to the sides as the window shows the house's walls and nothing beyond.</summary>
[Needs(typeof(MotionListenerMoverX))]
public sealed class HouseView : Component
{
    private MotionListenerMoverX _mover;
    private float _aspect;

    [FromScene] private Camera _camera;

    /// <summary>Half the house with a strip of garden.</summary>
    [FromScene] private float _halfWidth = 12.9f;
    [FromScene] private float _give = 0.6f;

    protected override void OnCreated()
    {
        _mover = Object.Get<MotionListenerMoverX>()!;
        Fit();
    }

    protected override void OnFrame()
    {
        if (_camera.Aspect != _aspect)
            Fit();
    }

    private void Fit()
    {
        _aspect = _camera.Aspect;
        float way = MathF.Max(0, _halfWidth - Room.Height / 2 * _aspect);
        var config = _mover.config;
        (config.safeMin, config.safeMax, config.min, config.max) = (-way, way, -way - _give, way + _give);
        // A scene unit for each unit that the finger goes.
        config.scale = Room.Height;
    }
}
