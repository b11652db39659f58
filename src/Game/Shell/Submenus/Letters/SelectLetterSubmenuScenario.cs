namespace Submenus;

/// <summary>The garden of letters. Each language has an alphabet of its own.</summary>
public sealed class SelectLetterSubmenuScenario : SelectSymbolSubmenuScenario
{
    [FromScene] private SceneObject lattersParentRu;
    [FromScene] private SceneObject lattersParentEn;

    public override void OnInit()
    {
        bool isRussian = Terms.Code == "ru";
        lattersParentRu.Active = isRussian;
        lattersParentEn.Active = !isRussian;
        base.OnInit();
    }
}
