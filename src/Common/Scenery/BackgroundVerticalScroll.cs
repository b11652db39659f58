using System.Runtime.InteropServices;
using Quarn.Core;

namespace Quarn.Fx.Sprites;

/// <summary>Scenery that passes by upwards or downwards for ever. Its pieces hear when they come round.</summary>
public class BackgroundVerticalScroll : Component
{
    private readonly List<(SceneObject Object, IScrollReset? Reset, float Place)> _items = [];
    [FromScene] private SceneObject _startPosition;
    [FromScene] private SceneObject _finishPosition;
    [FromScene] private SceneObject _itemsRoot;
    /// <summary>Units a second.</summary>
    [FromScene] private float _worldVelocity = 1;
    [FromScene] private float _velocityScale = 1;
    /// <summary>Else its owner calls <see cref="Initialize"/>.</summary>
    [FromScene] private bool _initOnAwake = true;

    public event Action<SceneObject>? ItemInit;

    public event Action<SceneObject>? ItemReset;

    public float WorldVelocity { get => _worldVelocity; set => _worldVelocity = value; }

    public float VelocityScale { get => _velocityScale; set => _velocityScale = value; }

    public void Initialize()
    {
        var span = new RangeFloat(_startPosition.Position.Y, _finishPosition.Position.Y);
        _items.Clear();
        foreach (var item in _itemsRoot.Children)
        {
            var reset = item.Get<IScrollReset>();
            reset?.ScrollInit();
            _items.Add((item, reset, span.UnLerp(item.Position.Y)));
            ItemInit?.Invoke(item);
        }
    }

    protected override void OnCreated()
    {
        if (_initOnAwake)
            Initialize();
    }

    protected override void OnFrame()
    {
        var span = new RangeFloat(_startPosition.Position.Y, _finishPosition.Position.Y);
        float step = _worldVelocity * _velocityScale * Clock.Delta / span.length;
        foreach (ref var item in CollectionsMarshal.AsSpan(_items))
        {
            item.Place += step;
            if (item.Place > 1)
            {
                item.Place %= 1;
                item.Reset?.ScrollReset();
                ItemReset?.Invoke(item.Object);
            }
            item.Object.Position = item.Object.Position with { Y = span.Lerp(item.Place) };
        }
    }
}
