using MetaGame.Tutorials;

namespace Submenus;

/// <summary>The demonstration taps the first letter of the alphabet.</summary>
public sealed class SelectLetterTapAction : Component, IAutoTapAction
{
    [FromScene] private TutorialLetter[] _letters = [new("ru", "а"), new("en", "a")];
    [Inject] private ISelectSymbolButtons _buttons;

    public TutorialTapTarget TapTarget => Button.TapTarget;

    private LetterButton Button
    {
        get
        {
            string? letter = Array.Find(_letters, it => it.LanguageCode == Terms.Code)?.Letter;
            var buttons = _buttons.GetLetterButtons();
            return buttons.FirstOrDefault(it => string.Equals(it.Letter, letter, StringComparison.OrdinalIgnoreCase)) ?? buttons[0];
        }
    }

    public void Activate() { }

    public void Deactivate() { }

    public void Run() => Button.Run();
}
