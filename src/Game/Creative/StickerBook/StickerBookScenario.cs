using MetaGame;
using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Audio;
using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.StickerBook;

/// <summary>The child drags its new stickers, one after the other, onto their places in a book, until it leaves.</summary>
public sealed class StickerBookScenario : StickerbookScenarioBase, ISceneScenarioTutorial<StickerbookArgs>
{
    [FromScene] private StickerBookController _stickerBookController;
    [FromScene] private string _rewardSubmenuId = "RewardSubmenu";
    [FromScene] private string _metagameTransition = "Metagame";
    [FromScene] private LayoutScroll _scroll;
    [FromScene] private ItemPresentationController _itemPresentationController;
    [FromScene] private RoundIndicator _roundIndicator;
    [FromScene] private GetMoreNote _getMoreNote;
    [FromScene] private float _scrollTime = 0.7f;
    [FromScene] private float _stickerClickTimeout = 3.5f;
    [FromScene] private float _getMoreNoneTime = 2;
    [FromScene] private float _tutorialStartDelay = 3;
    [FromScene] private Term _tutorialVoice;
    [Inject] private GameEnding _ending;
    [Inject] private StickerUserSave _stickerUserSave;
    [Inject] private RewardUserSave _rewardUserSave;
    [Inject] private MetaGameData _metaGameData;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private SingleExitMenu _exitMenu;
    [Inject] private IEventBus _eventBus;
    [Inject] private QuarnAudio _audio;
    private readonly List<string> _pastedList = [], _awaitingList = [];
    private readonly Dictionary<string, Operation<Sprite>> _previewSpritesLoadHandlers = [];
    private readonly PromiseCompletionSource<VoidType> _completion = new();
    private int _totalCount;
    private StickerBookItem? _currentSticker;
    private float _lastClickTime = float.MinValue;

    /// <summary>The child has just pasted the book's last sticker.</summary>
    public event Action? BookFilled;

    public override void OnInit()
    {
        _scroll.ScrollXToTransform(_stickerBookController.Center);
        _itemPresentationController.StickerPresentationComplete += OnPasted;
        _itemPresentationController.StickerPresentationFailed += PassOver;
        _itemPresentationController.StickerPresentationStartDrag += _ => OnStartDrag();
        SetStatusLists();
        _stickerBookController.Init(_pastedList);
        _stickerBookController.StickerClicked += StickerOnClick;
        // A sticker that the book has no place for must not stop those after it.
        foreach (string id in _awaitingList.Where(id => _stickerBookController.FindItem(id) == null).ToArray())
        {
            Log.Error($"The book {_stickerBookController.Id} has no place for the sticker {id}", this);
            _awaitingList.Remove(id);
        }
        foreach (string id in _awaitingList)
            _previewSpritesLoadHandlers[id] = Assets.Load<Sprite>(StickerPreview.Address(id));
        UpdateCount(start: true);
    }

    public void InitTutorial(ISceneTutorial tutorial, StickerbookArgs args) => tutorial.SetTutorialEnabled(true);

    /// <summary>Until the scene is left.</summary>
    public override async Promise<VoidType> RunScenario()
    {
        _exitMenu.ShowFor(this, OnExit);
        TryPresentNewSticker();
        // Who has pasted one knows how.
        if (_pastedList.Count == 0 && _awaitingList.Count > 0)
            Object.Promise(ShowHandAsync, _tutorialStartDelay);
        return await _completion.promise;
    }

    private void SetStatusLists()
    {
        string bookId = _stickerBookController.Id;
        var book = Array.Find(_metaGameData.StickersData, row => row.StickerBookId.Equals(bookId, StringComparison.OrdinalIgnoreCase))
            ?? throw new InvalidOperationException($"No row for the book '{bookId}' in the sheet '{StickerBookData.StickerBookSheetName}'");
        _totalCount = book.StickersCount;
        for (int number = 1; number <= _totalCount; number++)
        {
            string id = new StickerRewardData(bookId, number).Id;
            if (_rewardUserSave.HasValue(id))
                (_stickerUserSave.IsStickerPasted(id) ? _pastedList : _awaitingList).Add(id);
        }
    }

    private void UpdateCount(bool start)
    {
        if (_awaitingList.Count == 0 && _pastedList.Count < _totalCount)
            ShowGetMore(afterWait: true);
        _roundIndicator.Show(_pastedList.Count, _totalCount);
        _itemPresentationController.UpdateCount(_awaitingList.Count, start);
    }

    private void TryPresentNewSticker()
    {
        if (_awaitingList.Count == 0)
            return;
        _currentSticker = _stickerBookController.FindItem(_awaitingList[0])!;
        _itemPresentationController.PresentNewItem(_currentSticker, _previewSpritesLoadHandlers[_awaitingList[0]]);
    }

    private void PassOver(StickerBookItem item)
    {
        Log.Error($"The sticker {item.Id} has no picture", this);
        _awaitingList.RemoveAt(0);
        UpdateCount(start: false);
        TryPresentNewSticker();
    }

    private void StickerOnClick(StickerBookItem item)
    {
        if (Clock.Now - _lastClickTime < _stickerClickTimeout)
            return;
        _lastClickTime = Clock.Now;
        if (item.IsActive)
            return;
        // While stickers wait, the child is shown what to do with them. The invitation would lie over them.
        if (_awaitingList.Count > 0)
            Object.Promise(ShowHandAsync, 0f);
        else
            ShowGetMore(afterWait: false);
    }

    private void ShowGetMore(bool afterWait)
    {
        Object.CancelPromise(ShowGetMoreAsync);
        if (afterWait)
            Object.Promise(ShowGetMoreAsync);
        else
            _getMoreNote.Show();
    }

    private async Promise ShowGetMoreAsync()
    {
        await Timeline.Delay(_getMoreNoneTime);
        _getMoreNote.Show();
    }

    private void OnStartDrag()
    {
        Object.CancelPromise<float>(ShowHandAsync);
        _eventBus.Send(new StopTutorialEvent());
        ScrollToSticker();
    }

    private void OnPasted(StickerBookItem item)
    {
        _stickerUserSave.PasteSticker(item.Id);
        _pastedList.Add(_awaitingList[0]);
        _awaitingList.RemoveAt(0);
        UpdateCount(start: false);
        TryPresentNewSticker();
        if (_pastedList.Count < _totalCount)
            return;
        _ending.Celebrate();
        BookFilled?.Invoke();
    }

    private void OnExit() => _scenesSwitcher.LaunchSubmenu(_rewardSubmenuId, _metagameTransition, new SubmenuMainSceneArgs());

    private async Promise ShowHandAsync(float delay)
    {
        await Timeline.Delay(delay);
        ScrollToSticker();
        await Timeline.Delay(_scrollTime);
        _audio.Say(_tutorialVoice);
        _eventBus.Send(new DragDropTutorialEvent(_itemPresentationController.Sticker, _currentSticker!.Object));
    }

    /// <summary>Brings the place of the sticker to the middle of the screen.</summary>
    private void ScrollToSticker()
    {
        if (_scroll.ParentSize is { } view)
            _scroll.Move(view.X / 2 - _currentSticker!.AlignX, _scrollTime);
    }
}
