namespace GamesStartScene.Settings;

/// <summary>Changes the language at once, for everything that is seen and heard.</summary>
public sealed class LanguageWindowController : SettingsSubWindowController
{
    private List<LanguageToggle> _toggles = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        _toggles = Object.FindAll<LanguageToggle>();
        foreach (var toggle in _toggles)
            toggle.Click += Choose;
        Refresh();
    }

    protected override void OnShow() => Refresh();

    private void Choose(LanguageToggle toggle)
    {
        Terms.Code = toggle.LanguageCode;
        Refresh();
    }

    private void Refresh()
    {
        foreach (var toggle in _toggles)
            toggle.SetChecked(toggle.LanguageCode == Terms.Code);
    }
}
