namespace Engine;

/// <summary>Moves its content under a finger, lets it run on and brings it back when it was pulled too far.</summary>
public class ScrollView : Component, IPressable, IDraggable
{
    private const float Rubber = 0.35f, Friction = 4, Pull = 12;

    private Vector2 _speed, _last;
    private Pointer? _finger;

    public event Action<Vector2>? Changed;

    [FromScene] public Frame Content { get; set; }

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    /// <summary>Shares of the way: 0, 0 shows the lower left corner of the content, 1, 1 the upper right one.</summary>
    public Vector2 Place
    {
        get
        {
            var (low, high) = Limits();
            var at = At;
            return new Vector2(Share(at.X, low.X, high.X), Share(at.Y, low.Y, high.Y));

            static float Share(float at, float low, float high) => high > low ? Math.Clamp((high - at) / (high - low), 0, 1) : 0;
        }
        set
        {
            var (low, high) = Limits();
            _speed = Vector2.Zero;
            MoveTo(high + (low - high) * value);
        }
    }

    private Vector2 At => new(Content.Object.LocalPosition.X, Content.Object.LocalPosition.Y);

    public void OnPointerDown(Pointer pointer) => _speed = Vector2.Zero;

    public void OnBeginDrag(Pointer pointer)
    {
        if (_finger != null || pointer.On(Object) is not { } place)
            return;
        (_finger, _last) = (pointer, place);
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer != _finger || pointer.On(Object) is not { } place)
            return;
        var way = (place - _last) * new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0);
        _last = place;
        var (low, high) = Limits();
        var outside = At - Vector2.Clamp(At, low, high);
        way *= new Vector2(outside.X == 0 ? 1 : Rubber, outside.Y == 0 ? 1 : Rubber);
        if (Clock.RealDelta > 0)
            _speed = Vector2.Lerp(_speed, way / Clock.RealDelta, 0.5f);
        MoveTo(At + way);
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (pointer == _finger)
            _finger = null;
    }

    protected override void OnFrame()
    {
        if (_finger != null)
        {
            // A finger that rests before it lets go throws nothing.
            if (_finger.Moved == Vector2.Zero)
                _speed = Vector2.Zero;
            return;
        }
        var (low, high) = Limits();
        var inside = Vector2.Clamp(At, low, high);
        if (_speed == Vector2.Zero && inside == At)
            return;
        float seconds = Clock.RealDelta;
        _speed *= MathF.Exp(-(inside == At ? Friction : Pull) * seconds);
        if (_speed.Length() < 5)
            _speed = Vector2.Zero;
        var next = At + _speed * seconds;
        inside = Vector2.Clamp(next, low, high);
        next = Vector2.Distance(next, inside) < 0.5f ? inside : Vector2.Lerp(next, inside, 1 - MathF.Exp(-Pull * seconds));
        MoveTo(next);
    }

    // Where the content may stand: its edges don't leave those of the view.
    private (Vector2 Low, Vector2 High) Limits()
    {
        Rect view = Object.Get<Frame>()?.Box ?? default, content = Content.Box;
        var high = new Vector2(view.X - content.X, view.Y - content.Y);
        var low = high + new Vector2(view.Width - content.Width, view.Height - content.Height);
        // Small content keeps to the left and to the top.
        return (new Vector2(MathF.Min(low.X, high.X), low.Y), new Vector2(high.X, MathF.Max(low.Y, high.Y)));
    }

    private void MoveTo(Vector2 place)
    {
        if (place == At)
            return;
        Content.Object.LocalPosition = new Vector3(place, Content.Object.LocalPosition.Z);
        Changed?.Invoke(Place);
    }
}
