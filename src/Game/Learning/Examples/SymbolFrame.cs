using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Examples;

/// <summary>One place of the example: a number, a sign, or the gap that waits for the missing number.</summary>
public sealed class SymbolFrame : Component, IPressable, IDropTarget
{
    [FromScene] private Text _text;
    [FromScene] private Picture? _field;
    [FromScene] private Animator _animator;
    [Inject] private IEventBus _eventBus;
    [Inject] private ExampleVoice _voice;

    /// <summary>It is read, or the child has tapped it.</summary>
    public event Action? Hopped;

    public bool Interactable { get; private set; }

    /// <summary>Empty where a number is missing.</summary>
    public string Text => _text.Value;

    public void SetText(string text)
    {
        _text.Value = text;
        SetInteractable(false);
    }

    public void SetField()
    {
        _text.Value = "";
        SetInteractable(true);
    }

    public void Fill(string number)
    {
        SetText(number);
        _animator.Set("Breath", false);
        _animator.Set("Filled", true);
        _animator.Trigger("Land");
    }

    public void PlayAnimation() => _animator.Set("Breath", true);

    public void Hop()
    {
        _animator.Trigger("Hop");
        Hopped?.Invoke();
    }

    public void OnPointerDown(Pointer pointer)
    {
        Hop();
        _voice.Say(Text);
    }

    public void OnDrop(Pointer pointer)
    {
        if (Interactable && LooseThing.InHand<EquationNumber>(pointer) is { } number)
            _eventBus.Send(new ExamplesBusEvent(number.Text));
    }

    private void SetInteractable(bool value)
    {
        Interactable = value;
        if (_field != null)
            _field.Enabled = value;
    }
}
