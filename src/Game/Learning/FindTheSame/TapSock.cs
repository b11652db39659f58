using Quarn.Patterns.EventBus;

namespace RodIroze.Games.FindTheSame;

/// <summary>A place on a washing line. A sock that hangs there can be chosen, and jumps into the basket together with its partner.</summary>
public sealed class TapSock : Component, IClickable, IDraggable, IDropTarget
{
    [FromScene] private Picture _sock;
    [FromScene] private Picture _clothespin;
    [FromScene] private SceneObject _middle;
    [FromScene] private float _jumpPower = 3;
    [FromScene] private int _jumpNums = 1;
    [FromScene] private float _jumpDuration = 0.5f;
    [FromScene] private float _jumpScale = 0.6f;
    [FromScene] private string _showTriggerName = "Show";
    [FromScene] private string _tapBoolName = "Tap";
    [FromScene] private string _wrongTriggerName = "Wrong";
    [FromScene] private string _jumpTriggerName = "Jump";
    [FromScene] private string _correctTriggerName = "Correct";
    [FromScene] private string _hideTriggerName = "Hide";
    [FromScene] private Animator _animator;
    [FromScene] private Area _collider;
    [Inject] private IEventBus _eventBus;

    public string ID { get; private set; } = "";

    /// <summary>Where a finger taps best.</summary>
    public SceneObject Middle => _middle;

    /// <summary>It hangs on the line, and nobody has chosen it.</summary>
    public bool IsWaiting => _collider.Enabled;

    /// <param name="interactable">False for a place that stays empty.</param>
    public void Init(bool interactable, Sprite sprite, string id)
    {
        ID = id;
        _sock.Sprite = sprite;
        _sock.Object.Active = interactable;
        _clothespin.Object.Active = interactable;
        _collider.Enabled = interactable;
    }

    public void OnPointerClick(Pointer pointer) => Choose();

    public void OnEndDrag(Pointer pointer)
    {
        if (!pointer.IsCancelled)
            Choose();
    }

    /// <summary>Many children pull a sock onto its partner.</summary>
    public void OnDrop(Pointer pointer) => Choose();

    public void Show() => _animator.Trigger(_showTriggerName);

    public void Hide() => _animator.Trigger(_hideTriggerName);

    public void Wrong() => _animator.Trigger(_wrongTriggerName);

    public void Correct(bool value) => _animator.Set(_correctTriggerName, value);

    /// <summary>A chosen sock can't be tapped again.</summary>
    public void SwitchTap(bool on)
    {
        _collider.Enabled = !on;
        _animator.Set(_tapBoolName, on);
    }

    public void DoJump(SceneObject target, Action? landed)
    {
        // It stays in the basket, where nobody must choose it again.
        _collider.Enabled = false;
        Correct(false);
        _animator.Trigger(_jumpTriggerName);
        Tween.Scale(Object, new Vector3(_jumpScale), _jumpDuration);
        Tween.Turn(Object, target.Angles, _jumpDuration);
        Tween.Jump(Object, target.Position, _jumpPower, _jumpDuration, _jumpNums).Completed += () =>
        {
            landed?.Invoke();
            _clothespin.Sprite = null;
        };
    }

    private void Choose()
    {
        // Two fingers may have been on it.
        if (!_collider.Enabled)
            return;
        SwitchTap(true);
        _eventBus.Send(new FindTheSameBusEvent(this));
    }
}
