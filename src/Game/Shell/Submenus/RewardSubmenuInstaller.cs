using GamesStartScene;
using Quarn.Sheets.Api;

namespace Submenus;

public sealed class RewardSubmenuInstaller : Installer
{
    [FromScene] private SubmenusFx _submenusFx;
    [FromScene] private InteractionService _interactionService;
    [FromScene] private RawSheetDocumentReadonly _metaGameSheet;

    public override void InstallBindings() => BindFields();
}
