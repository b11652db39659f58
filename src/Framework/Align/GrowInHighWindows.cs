using Quarn.Core;

namespace Quarn.Controls.Align;

/// <summary>Makes a thing that covers the usual view cover high windows too.</summary>
public sealed class GrowInHighWindows : Component
{
    [FromScene] private string _cameraTag = "MainCamera";
    /// <summary>Of the usual view, in units.</summary>
    [FromScene] private float _halfHeight = 7.714f;
    /// <summary>-1 for something in it that keeps its size.</summary>
    [FromScene] private float _power = 1;
    private Camera? _camera;
    private Vector3 _scale;

    protected override void OnCreated() => (_camera, _scale) = (GameObjectLookup.ByTag<Camera>(_cameraTag), Object.LocalScale);

    protected override void OnLateFrame()
    {
        if (_camera != null)
            Object.LocalScale = _scale * MathF.Pow(MathF.Max(1, _camera.HalfHeight / _halfHeight), _power);
    }
}
