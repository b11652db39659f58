using Quarn.Core.Asyncs;

/// <summary>It pops when it is touched.</summary>
public sealed class GummyBear : Component, IPressable
{
    [FromScene] private Picture _sprite;
    [FromScene] private Particles _particles;
    [FromScene] private Area _area;
    [FromScene] private float _shrinkSeconds = 0.3f;
    [FromScene] private float _shrinkScale = 0.5f;
    [FromScene] private float _crumbsSeconds = 1.2f;

    public event Action<GummyBear>? Click;

    public void SetColors(Sprite sprite, Color color)
    {
        _sprite.Sprite = sprite;
        _particles.Color = color;
    }

    public void OnPointerDown(Pointer pointer) => Click?.Invoke(this);

    /// <param name="offset">Seconds until it pops.</param>
    public void Destroy(float offset)
    {
        _area.Enabled = false;
        Object.Promise(DestroyPromise, offset);
    }

    private async Promise DestroyPromise(float offset)
    {
        await Timeline.Delay(offset);
        _particles.Play();
        Tween.Fade(_sprite, 0, _shrinkSeconds).Forget();
        Tween.Scale(Object, new Vector3(_shrinkScale), _shrinkSeconds).Forget();
        await Timeline.Delay(_crumbsSeconds);
        Object.Destroy();
    }
}
