using Quarn.Core;

namespace Quarn.Fx.Sprites;

/// <summary>An endless field of things. Its owner moves it: by <see cref="WorldOffset"/> and <see cref="UpdateScroll"/>.</summary>
/// <typeparam name="T">What the things are known by.</typeparam>
public abstract class BackgroundScrollOffset<T> : Component where T : Component
{
    private readonly List<(SceneObject Object, Vector2 Origin)> _items = [];
    [FromScene] private SceneObject _startPosition;
    [FromScene] private SceneObject _finishPosition;
    [FromScene] private SceneObject _itemsRoot;
    private Vector2 _worldOffset;

    public Vector2 WorldOffset { get => _worldOffset; set => _worldOffset = value; }

    public void UpdateScroll()
    {
        var (x, y) = (new RangeFloat(_startPosition.Position.X, _finishPosition.Position.X), new RangeFloat(_startPosition.Position.Y, _finishPosition.Position.Y));
        NormalizeOffset(x.length, y.length);
        foreach (var (item, origin) in _items)
        {
            float placeX = (_worldOffset.X / x.length + origin.X) % 1, placeY = (_worldOffset.Y / y.length + origin.Y) % 1;
            item.Position = new Vector3(x.Lerp(placeX), y.Lerp(placeY), item.Position.Z);
        }
    }

    /// <summary>The same offset within one field.</summary>
    public void NormalizeOffset(float sizeX, float sizeY) => _worldOffset = new Vector2(Normalize(_worldOffset.X, sizeX), Normalize(_worldOffset.Y, sizeY));

    protected override void OnCreated()
    {
        var (x, y) = (new RangeFloat(_startPosition.Position.X, _finishPosition.Position.X), new RangeFloat(_startPosition.Position.Y, _finishPosition.Position.Y));
        foreach (var item in _itemsRoot.FindAll<T>())
            _items.Add((item.Object, new Vector2(x.UnLerp(item.Object.Position.X), y.UnLerp(item.Object.Position.Y))));
    }

    private static float Normalize(float offset, float size) => offset < 0 || offset > size ? offset - MathF.Floor(offset / size) * size : offset;
}
