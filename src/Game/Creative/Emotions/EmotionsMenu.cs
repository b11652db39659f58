using Quarn.Audio;

namespace CreativeGames.Games.Emotions;

/// <summary>Hair, clothes, eyes, mouths and what flies about the head.</summary>
public sealed class EmotionsMenu : CreativeGamesChoiceMenu
{
    [FromScene] private Sound _selectSound;
    [Inject] private CharacterConfig _config;
    [Inject] private Character _character;
    [Inject] private QuarnAudio _quarnAudio;

    public event Action? CharacterChanged;

    public event Action? CharacterComplete;

    protected override void FillItems(int page)
    {
        var part = (EmotionsMenuPage)page;
        foreach (var (item, set) in Items.Zip(_config.Sets(part)))
        {
            item.SetItem(set.MenuItem, 1);
            item.Object.Get<SmallFace>()!.Show(_config.Head(_character.Settings.Id), part);
        }
    }

    protected override int GetCurrentPageSelectedItemIndex() => _character.Settings[(EmotionsMenuPage)CurrentPage];

    protected override void SelectItem(int page, int index)
    {
        var part = (EmotionsMenuPage)page;
        _character.Settings[part] = index;
        _character.ChangePart(part);
        SetSelectedItemMark();
        CharacterChanged?.Invoke();
        ShowNextButton();
        HintNextButton();
        _quarnAudio.PlayFx(_selectSound);
    }

    protected override void Next()
    {
        Close();
        CharacterComplete?.Invoke();
    }
}
