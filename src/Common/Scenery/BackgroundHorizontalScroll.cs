using System.Runtime.InteropServices;
using Quarn.Core;

namespace Quarn.Fx.Sprites;

/// <summary>Scenery that passes by sideways for ever, each piece at its own height.</summary>
public class BackgroundHorizontalScroll : Component
{
    private readonly List<(SceneObject Object, float Place)> _items = [];
    [FromScene] private SceneObject _startPosition;
    [FromScene] private SceneObject _finishPosition;
    [FromScene] private SceneObject _itemsRoot;
    /// <summary>Units a second.</summary>
    [FromScene] private float _worldVelocity = 1;

    public float WorldVelocity { get => _worldVelocity; set => _worldVelocity = value; }

    protected override void OnCreated()
    {
        var span = new RangeFloat(_startPosition.Position.X, _finishPosition.Position.X);
        foreach (var item in _itemsRoot.FindAll<Drawable>())
            _items.Add((item.Object, span.UnLerp(item.Object.Position.X)));
    }

    protected override void OnFrame()
    {
        var span = new RangeFloat(_startPosition.Position.X, _finishPosition.Position.X);
        float step = _worldVelocity * Clock.Delta / span.length;
        foreach (ref var item in CollectionsMarshal.AsSpan(_items))
        {
            item.Place = (item.Place + step) % 1;
            item.Object.Position = item.Object.Position with { X = span.Lerp(item.Place) };
        }
    }
}
