namespace RodIroze.Games.Snake;

/// <summary>The view lags a little behind the worm.</summary>
public sealed class CameraScroll : Component, IScrollListener
{
    [FromScene] private float _lerpK = 10;
    private Vector3 _rest;

    public void UpdateScroll(Vector2 offset, float dt) =>
        Object.Position = Vector3.Lerp(Object.Position - new Vector3(offset, 0), _rest, MathF.Min(_lerpK * dt, 1));

    protected override void OnCreated() => _rest = Object.Position;
}
