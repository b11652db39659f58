using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.GiftBouquet;

/// <summary>Colours, flowers, leaves and adornments. After the green tick: who brings the bouquet?</summary>
public sealed class BouquetMenu : CreativeGamesChoiceMenu
{
    private static readonly BouquetMenuPage[] s_parts =
        [BouquetMenuPage.VaseColor, BouquetMenuPage.PatternColor, BouquetMenuPage.Bouquet, BouquetMenuPage.Leafs, BouquetMenuPage.Decor];

    [FromScene] private VoiceLine _friendVoice;
    /// <summary>What the eraser takes in the row.</summary>
    [FromScene] private float _eraserRoom = 170;
    [Inject] private BouquetConfig _config;
    [Inject] private Bouquet _bouquet;
    [Inject] private AudioFxService _audioFxService;

    public event Action? BouquetComplete;

    public event Action? BouquetChanged;

    protected override void FillItems(int page)
    {
        bool isLast = page == (int)BouquetMenuPage.Character;
        foreach (var button in Buttons)
            button.SetVisible(!isLast);
        SetEraserVisible(!isLast);
        foreach (var (item, color) in Items.Zip(_config.Colors((BouquetMenuPage)page)))
            item.SetColor(color);
        foreach (var (item, icon) in Items.Zip(_config.Icons((BouquetMenuPage)page)))
            item.SetItem(icon, 1);
        if (isLast)
            CentreItems();
    }

    // Another friend may bring it today.
    protected override int GetCurrentPageSelectedItemIndex() =>
        CurrentPage == (int)BouquetMenuPage.Character ? Nothing : _bouquet.Settings[(BouquetMenuPage)CurrentPage];

    protected override void SelectItem(int page, int index)
    {
        var part = (BouquetMenuPage)page;
        _bouquet.Settings[part] = index;
        if (index != Nothing)
            _audioFxService.PlaySuccess();
        BouquetChanged?.Invoke();
        if (part == BouquetMenuPage.Character)
        {
            Close();
            BouquetComplete?.Invoke();
            return;
        }
        _bouquet.AnimateChanges(part);
        SetSelectedItemMark();
        ShowNextButton();
        if (s_parts.All(it => _bouquet.Settings[it] != Nothing))
            HintNextButton();
    }

    protected override void ShowTabHand()
    {
        if (CurrentPage != (int)BouquetMenuPage.Character)
            base.ShowTabHand();
    }

    protected override void Next()
    {
        _friendVoice.Say();
        EventBus.Send(new StopTutorialEvent());
        Object.Promise(ShowPage, (int)BouquetMenuPage.Character);
    }

    // Without the eraser the row would end in a gap.
    private void CentreItems()
    {
        foreach (var item in Items)
            item.Object.Get<LayoutRect>()!.AlignPosition += new Vector3(_eraserRoom / 2, 0, 0);
    }
}
