namespace Engine;

/// <summary>A value from 0 to Max along its frame, set by a finger.</summary>
public class Slider : Component, IPressable, IDraggable
{
    private float _value, _max = 1;
    private Frame? _fill;

    public event Action<float>? Changed;

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, _max);
            if (_value == value)
                return;
            _value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Value = _value;
            Show();
        }
    }

    /// <summary>Reaches from the start to the value.</summary>
    public Frame? Fill
    {
        get => _fill;
        set
        {
            _fill = value;
            Show();
        }
    }

    public void OnPointerDown(Pointer pointer) => Follow(pointer);

    public void OnDrag(Pointer pointer) => Follow(pointer);

    private void Follow(Pointer pointer)
    {
        if (Object.Get<Frame>()?.Box is not { Width: > 0 } box || pointer.On(Object) is not { } place)
            return;
        Value = (place.X - box.X) / box.Width * _max;
    }

    private void Show()
    {
        if (_fill != null)
            _fill.AnchorMax = _fill.AnchorMax with { X = _max > 0 ? _value / _max : 0 };
    }
}
