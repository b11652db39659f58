namespace Localization;

/// <summary>Each click brings the next language.</summary>
public class LocalizationButton : Component
{
    [FromScene] private Button _button;
    [Inject] private LocalizationController _localization;

    protected override void OnCreated() => _button.Click += _localization.SwitchToNextLanguage;
}
