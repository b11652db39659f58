using Utils.Motions.Slash;

namespace Utils.Motions.Playground;

/// <summary>Bursts when a finger strikes through it, and soon there is a new one.</summary>
public class Balloon : Component
{
    [FromScene] private MotionListenerSlash _blade;
    [FromScene] private SceneObject _view;
    [FromScene] private Particles _sparks;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _radius = 1;
    [FromScene] private float _newSeconds = 2.5f, _growSeconds = 0.4f;

    protected override void OnFrame()
    {
        if (_view.Active && Camera.Main is { } camera && _blade.Intersection(new TrailIntersectionArgs(camera, _view.Position, _radius)).intersection)
            Burst();
    }

    private void Burst()
    {
        _view.Active = false;
        _sparks.Play();
        _speaker.Play();
        Tween.Line().Wait(_newSeconds).Call(Grow);
    }

    private void Grow()
    {
        (_view.LocalScale, _view.Active) = (Vector3.Zero, true);
        Tween.Scale(_view, Vector3.One, _growSeconds).By(Ease.OutBack);
    }
}
