using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Settings;

/// <summary>Opens the list of languages.</summary>
public sealed class LanguageSettings : Component
{
    [FromScene] private LayoutRectPointerEvents _languageButton;
    [FromScene] private LanguageWindowController _languageWindow;

    protected override void OnCreated() => _languageButton.Click += _ => _languageButton.Object.Promise(_languageWindow.ShowDialog);
}
