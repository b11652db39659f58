using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Examples;

/// <summary>A number to drag. Dropped anywhere but on the right place, it flies back to where it lay.</summary>
public sealed class EquationNumber : Component, IPressable, IReleasable, IDraggable
{
    [FromScene] private Text _text;
    [FromScene] private Animator _animator;
    [FromScene] private Area _area;
    [FromScene] private float _returnSeconds = 0.3f;
    [Inject] private IEventBus _eventBus;
    [Inject] private ExampleVoice _voice;
    private Action _onDrop = () => { };
    private Pointer? _finger;
    private bool _isBlocked;

    public string Text { get => _text.Value; set => _text.Value = value; }

    /// <summary>In the hand of a child.</summary>
    public bool IsDragged => _finger != null;

    public void SetActionOnDrop(Action onDrop) => _onDrop = onDrop;

    /// <summary>Stays where it is, for good.</summary>
    public void Block() => _isBlocked = true;

    /// <summary>Has found its place, where it is shown from now on.</summary>
    public void Clear() => Object.Opacity = 0;

    public void Lock(bool enabled) => _area.Enabled = enabled;

    public void OnPointerDown(Pointer pointer)
    {
        if (_isBlocked)
            return;
        _animator.Set("Drag", true);
        _voice.Say(Text);
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (!IsDragged)
            _animator.Set("Drag", false);
    }

    public void OnDrag(Pointer pointer)
    {
        // Not only when the drag begins: a second finger gets its number as soon as the first one has let go.
        if (!IsDragged && !_isBlocked && _area.Enabled)
            Take(pointer);
        if (pointer == _finger && !_isBlocked)
            Object.Position = Camera.Main!.ToWorld(new Vector3(pointer.Position, 0)) with { Z = 0 };
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        _animator.Set("Drag", false);
        _onDrop();
        if (!_isBlocked)
            Tween.Move(Object, Object.Parent!.Position, _returnSeconds);
    }

    private void Take(Pointer pointer)
    {
        _finger = pointer;
        // It may still be on its way home.
        Tween.Kill(Object);
        _animator.Set("Drag", true);
        _eventBus.Send(new ExamplesNumberBusEvent(Text));
    }
}
