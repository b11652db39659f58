namespace Quarn.Core;

/// <summary>The face of a button sinks onto its lower edge while a finger holds it.</summary>
public class PressedFace : Component, IPressable, IReleasable
{
    [FromScene] private SceneObject _face;
    [FromScene] private float _depth = 6;
    [FromScene] private float _pressSeconds = 0.1f;
    [FromScene] private float _releaseSeconds = 0.2f;
    private float _sunk;
    private Tween? _tween;

    public void OnPointerDown(Pointer pointer) => Sink(_depth, _pressSeconds);

    public void OnPointerUp(Pointer pointer) => Sink(0, _releaseSeconds);

    private void Sink(float depth, float seconds)
    {
        _tween?.Kill();
        _tween = Tween.Float(() => _sunk, SetSunk, depth, seconds).By(Ease.OutBack).Unscaled();
    }

    private void SetSunk(float depth)
    {
        _face.LocalPosition += new Vector3(0, _sunk - depth, 0);
        _sunk = depth;
    }
}
