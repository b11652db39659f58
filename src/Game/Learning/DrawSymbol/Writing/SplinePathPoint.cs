using Quarn.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>A dot on a stroke that is still to be drawn.</summary>
public sealed class SplinePathPoint : Component, IFactoryInit<SplinePathPointArgs>
{
    [FromScene] private float _showDuration = 0.1f;
    private bool _visible;

    public void Init(SplinePathPointArgs args)
    {
        Object.Position = args.Position;
        _visible = args.Visible;
        Object.LocalScale = _visible ? Vector3.One : Vector3.Zero;
    }

    public void SetVisible(bool value)
    {
        if (value == _visible)
            return;
        _visible = value;
        Tween.Scale(Object, value ? Vector3.One : Vector3.Zero, _showDuration);
    }
}
