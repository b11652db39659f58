using CreativeGames.Games.StickerBook;
using GamesStartScene;
using MetaGame;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Sheets.Api;

namespace Submenus;

/// <summary>The shelf of sticker books.</summary>
public sealed class RewardSubmenuScenario : SubmenuMainSceneScenario
{
    private readonly PromiseCompletionSource<VoidType> _completion = new();
    [FromScene] private string _stickerBooksSheetName = "StickerRewards";
    [FromScene] private string _metagameTransition = "Metagame";
    [FromScene] private List<LaunchStickerbookButton> _buttons = [];
    [FromScene] private List<SceneObject> _newItemsIndicators = [];
    [FromScene] private float _punchTimeout = 3;
    [FromScene] private float _punchTime = 0.3f;
    [FromScene] private float _punchPower = 0.2f;
    [FromScene] private int _punchVibrato = 3;
    [FromScene] private string _stickerBookName = "StickerBook";
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private SingleExitMenu _exitMenu;
    [Inject] private InteractionService _interactionService;
    [Inject] private RawSheetDocumentReadonly _metaGameSheet;
    [Inject] private RewardUserSave _rewardUserSave;
    [Inject] private StickerUserSave _stickerUserSave;
    [Inject] private SubmenusFx _submenusFx;
    private List<StickerBookMetaGameData>? _stickerBookData;

    public List<StickerBookMetaGameData> StickerBookData => _stickerBookData ??= [.. _metaGameSheet.Sheets
        .First(sheet => string.Equals(sheet.SheetName, _stickerBooksSheetName, StringComparison.OrdinalIgnoreCase)).Parse<StickerBookMetaGameData>().OfType<StickerBookMetaGameData>()];

    public override void OnInit()
    {
        foreach (var button in _buttons)
        {
            button.Init(CountNewStickers(button.StickerBook));
            button.OnButtonClicked += OnClickCallBack;
        }
        Object.Promise(PunchIndicators);
    }

    public override async Promise<VoidType> RunScenario()
    {
        _exitMenu.ShowFor(this, OnClickExit);
        return await _completion.promise;
    }

    /// <summary>Reminds of the badges, one after the other.</summary>
    public async Promise PunchIndicators()
    {
        while (true)
        {
            await Timeline.Delay(_punchTimeout);
            foreach (var indicator in _newItemsIndicators.Where(it => it.IsActive))
                await Tween.Punch(indicator, Pose.Scale, new Vector3(_punchPower), _punchTime, _punchVibrato).ToPromise();
        }
    }

    private int CountNewStickers(string book)
    {
        int count = StickerBookData.Find(row => row.StickerBookId == book)?.StickersCount ?? 0;
        return Enumerable.Range(1, count).Select(number => new StickerRewardData(book, number).Id)
            .Count(id => _rewardUserSave.IsRewardOwned(id) && !_stickerUserSave.IsStickerPasted(id));
    }

    private void OnClickCallBack(string stickerBook)
    {
        _interactionService.SetInteraction(false);
        _submenusFx.ButtonClick();
        _scenesSwitcher.RunStickerBook(_stickerBookName + stickerBook, StickerBookData.Find(row => row.StickerBookId == stickerBook)?.Music ?? "");
        _completion.SetResult(default);
    }

    private void OnClickExit()
    {
        _interactionService.SetInteraction(false);
        if (string.IsNullOrEmpty(Args?.ReturnMenu))
            _scenesSwitcher.RunMainMenu(MainMenuArgs.EmptyArgs);
        else
            _scenesSwitcher.LaunchSubmenu(Args.ReturnMenu, _metagameTransition, new SubmenuMainSceneArgs(Args.ReturnMenuArgs?.SelectedOption ?? "", false, "", "", null));
    }
}
