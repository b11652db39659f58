using Quarn.Core.Asyncs;

namespace CreativeGames.Games.StickerBook;

/// <summary>Offers the stickers that wait for their place, one at a time.</summary>
public sealed class ItemPresentationController : Component
{
    [FromScene] private SceneObject _view;
    [FromScene] private Text _counter;
    [FromScene] private StickerBookDraggingReward _draggingReward;
    [FromScene] private Picture _rewardRenderer;

    /// <summary>Of the sticker's longer side, in units, if its place is of the usual size.</summary>
    [FromScene] private float _pictureBaseSize = 3.4f;
    [FromScene] private string _showRewardAnimation = "show";
    [FromScene] private float _hideSeconds = 0.3f;
    [FromScene] private Animator _animator;
    private StickerBookItem? _currentItem;

    public event Action<StickerBookItem>? StickerPresentationStartDrag;

    public event Action<StickerBookItem>? StickerPresentationStopDrag;

    public event Action<StickerBookItem>? StickerPresentationComplete;

    /// <summary>It has no picture.</summary>
    public event Action<StickerBookItem>? StickerPresentationFailed;

    /// <summary>For the hand that shows what to do.</summary>
    public SceneObject Sticker => _draggingReward.Object;

    public void PresentNewItem(StickerBookItem item, Operation<Sprite> load)
    {
        _currentItem = item;
        Object.Promise(PresentAsync, item, load);
    }

    public void UpdateCount(int count, bool start)
    {
        _counter.Value = count.ToString();
        if (count > 0)
            return;
        if (start)
            _view.Active = false;
        else
            Tween.Scale(_view, Vector3.Zero, _hideSeconds);
    }

    protected override void OnCreated()
    {
        _draggingReward.Object.Active = false;
        _draggingReward.targetOnStartDrag += StartDrag;
        _draggingReward.targetOnStopDrag += StopDrag;
        _draggingReward.targetOnActivate += Activate;
    }

    private async Promise PresentAsync(StickerBookItem item, Operation<Sprite> load)
    {
        await load.ToPromise();
        if (load.Result is not { } sprite)
        {
            StickerPresentationFailed?.Invoke(item);
            return;
        }
        _rewardRenderer.Sprite = sprite;
        _rewardRenderer.Object.LocalScale = item.Object.LocalScale * (_pictureBaseSize / MathF.Max(sprite.Size.X, sprite.Size.Y));
        _rewardRenderer.Object.LocalPosition = Vector3.Zero;
        _draggingReward.Object.LocalPosition = Vector3.Zero;
        _draggingReward.SetActiveObject(item.Object);
        _draggingReward.Object.Active = true;
        _animator.Trigger(_showRewardAnimation);
    }

    private void StartDrag()
    {
        StickerPresentationStartDrag?.Invoke(_currentItem!);
        _currentItem!.ShowBlink(true);
    }

    private void StopDrag()
    {
        StickerPresentationStopDrag?.Invoke(_currentItem!);
        _currentItem!.ShowBlink(false);
    }

    private void Activate()
    {
        _draggingReward.Object.Active = false;
        _currentItem!.ShowCreate();
        StickerPresentationComplete?.Invoke(_currentItem);
    }
}
