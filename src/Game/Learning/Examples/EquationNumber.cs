using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Examples;

/// <summary>A number to drag into the gap of the example. It says its name when it is touched.</summary>
public sealed class EquationNumber : LooseThing
{
    [FromScene] private Text _text;
    [Inject] private IEventBus _eventBus;
    [Inject] private ExampleVoice _voice;
    private Action _onDrop = () => { };

    public string Text { get => _text.Value; set => _text.Value = value; }

    public void SetActionOnDrop(Action onDrop) => _onDrop = onDrop;

    /// <summary>Has found its place, where it is shown from now on.</summary>
    public void Clear() => Object.Opacity = 0;

    protected override void OnTouched() => _voice.Say(Text);

    protected override void OnTaken() => _eventBus.Send(new ExamplesNumberBusEvent(Text));

    protected override void OnReleased()
    {
        _onDrop();
        base.OnReleased();
    }
}
