namespace Engine;

internal sealed class Channel<T>(int index, EngineObject owner, object target, Func<object, T> get, Action<object, T> set) : Channel
{
    private T _own = default!, _last = default!;
    private bool _drives;

    public override void Apply(LayerPlay[] layers)
    {
        if (owner.IsGone)
            return;
        T value = _own;
        bool isDriven = false;
        foreach (var layer in layers)
        {
            var now = (Track<T>?)layer.State.Tracks[index];
            var next = (Track<T>?)layer.Next?.Tracks[index];
            if (now == null && next == null)
                continue;
            if (!isDriven && !_drives)
                value = _own = get(target);
            isDriven = true;
            var driven = now == null ? value : now.At(layer.State.Place(layer.Seconds));
            if (layer.Next != null)
                driven = Mixing<T>.Between(driven, next == null ? value : next.At(layer.Next.Place(layer.NextSeconds)), layer.Blend);
            value = layer.Weight == 1 ? driven : Mixing<T>.Between(value, driven, layer.Weight);
        }
        if (isDriven == _drives && (!isDriven || EqualityComparer<T>.Default.Equals(value, _last)))
            return;
        _drives = isDriven;
        _last = value;
        set(target, value);
    }

    public override void Release()
    {
        if (_drives && !owner.IsGone)
            set(target, _own);
        _drives = false;
    }
}
