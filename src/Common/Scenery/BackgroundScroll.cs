using System.Runtime.InteropServices;
using Quarn.Core;

namespace Quarn.Fx.Sprites;

/// <summary>Scenery that passes by for ever: what leaves at the finish comes back at the start.</summary>
public class BackgroundScroll : Component
{
    private readonly List<(SceneObject Object, Vector2 Place)> _items = [];
    [FromScene] private SceneObject _startPosition;
    [FromScene] private SceneObject _finishPosition;
    [FromScene] private SceneObject _itemsRoot;
    /// <summary>Units a second.</summary>
    [FromScene] private Vector2 _worldVelocity = new(1, 0);

    public Vector2 WorldVelocity { get => _worldVelocity; set => _worldVelocity = value; }

    protected override void OnCreated()
    {
        var (x, y) = (new RangeFloat(_startPosition.Position.X, _finishPosition.Position.X), new RangeFloat(_startPosition.Position.Y, _finishPosition.Position.Y));
        foreach (var item in _itemsRoot.FindAll<Drawable>())
            _items.Add((item.Object, new Vector2(x.UnLerp(item.Object.Position.X), y.UnLerp(item.Object.Position.Y))));
    }

    protected override void OnFrame()
    {
        var (x, y) = (new RangeFloat(_startPosition.Position.X, _finishPosition.Position.X), new RangeFloat(_startPosition.Position.Y, _finishPosition.Position.Y));
        var step = _worldVelocity * Clock.Delta / new Vector2(x.length, y.length);
        foreach (ref var item in CollectionsMarshal.AsSpan(_items))
        {
            item.Place = new Vector2((item.Place.X + step.X) % 1, (item.Place.Y + step.Y) % 1);
            item.Object.Position = new Vector3(x.Lerp(item.Place.X), y.Lerp(item.Place.Y), item.Object.Position.Z);
        }
    }
}
