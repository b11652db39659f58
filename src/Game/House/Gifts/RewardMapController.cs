using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Zuraverov.Config;
using Zuraverov.Config.UserObjects;
using Zuraverov.Common.Characters;
using Zuraverov.Rewards;
using Zuraverov.Tutorials.Scenarios.ContextTutorial;

namespace Zuraverov.UI.RewardMap;

/// <summary>The lane of lanterns, one for each gift. What is won but not fetched is sent into the house here.</summary>
public sealed class RewardMapController : Component
{
    private const float Unit = 70;

    private readonly List<RewardMapItemController> _items = [];
    private int _pulsing;
    private bool _isExplained;

    [FromScene] private RewardMapItemController _itemTemplate;
    [FromScene] private BoolAnimator _visible;
    [FromScene] private LayoutScroll _scrollView;
    [FromScene] private LayoutRect _layout;
    [FromScene] private LayoutSystem _layoutSystem;
    [FromScene] private Picture _lane;
    [FromScene] private Picture _lightLine;

    /// <summary>It shows which way the lane leads.</summary>
    [FromScene] private Picture _flow;
    [FromScene] private LayoutRect _walker;
    [FromScene] private Picture _slider;
    [FromScene] private Text _sliderText;
    [FromScene] private LayoutRectPointerEvents _closeButton;
    [FromScene] private RewardsController _rewardsController;
    [FromScene] private HeroPanelStates _heroPanelStates;
    [FromScene] private ContextTutorialController _tutorials;
    [FromScene] private float _itemSpacing = 320;
    [FromScene] private float _borderSize = 240;
    [FromScene] private float _itemHigh = 410;
    [FromScene] private float _itemHigher = 500;
    [FromScene] private float _sliderWidth = 310;
    [FromScene] private float _takePulseTimeStartDelay = 0.5f;
    [FromScene] private float _takePulseTimeDelay = 0.8f;
    [Inject] private ZuraVerovItemsUserObject _zuraVerovItemsUserObject;

    public bool IsOpen { get; private set; }

    /// <param name="showIt">It stands in the middle. None: what can be taken first, else the last that was.</param>
    public void Show(ZuraVerovItemBinder? showIt = null)
    {
        if (IsOpen)
            return;
        IsOpen = true;
        _tutorials.tutorialLocks.Add(this);
        _heroPanelStates.Close();
        Object.Active = true;
        LazyInit();
        UpdateMap();
        FocusOnItem(showIt == null ? null : _zuraVerovItemsUserObject.FindGroup(showIt.dataModel));
        _visible.SetValue(true);
        foreach (var item in _items.Where(item => item.CanTake && !_zuraVerovItemsUserObject.Showed(item.zuraVerovRewardGroup.AssetName)))
        {
            item.NewReward();
            _zuraVerovItemsUserObject.Show(item.zuraVerovRewardGroup.AssetName);
        }
        Object.Promise(PulseAsync);
    }

    public void Hide()
    {
        if (IsOpen)
            Object.Promise(HideAsync);
    }

    /// <summary>While the map is explained, the lane stands still below the hand, and nothing else is told.</summary>
    public void PrepareForTutorial() => SetTutorial(true);

    public void ResetAfterTutorial() => SetTutorial(false);

    /// <summary>The first gift that waits.</summary>
    public RewardMapItemController? FindUntaken() => _items.Find(item => item.CanTake);

    protected override void OnCreated() => _closeButton.Click += _ => Hide();

    private void SetTutorial(bool value)
    {
        _isExplained = value;
        _scrollView.Object.Get<LayoutRectDragEvents>()!.Enabled = !value;
    }

    private async Promise HideAsync()
    {
        IsOpen = false;
        _tutorials.tutorialLocks.Remove(this);
        Object.CancelPromise(PulseAsync);
        await _visible.SetValueAsync(false);
        // It may have been opened again meanwhile.
        Object.Active = IsOpen;
    }

    private void LazyInit()
    {
        if (_items.Count > 0)
            return;
        var groups = new List<ZuraVerovRewardGroup>();
        _zuraVerovItemsUserObject.GetRewardGroups(groups);
        float width = 2 * _borderSize + (groups.Count - 1) * _itemSpacing;
        _layout.Size = _layout.Size with { X = width };
        _lane.Size = new Vector2((width + 400) / Unit, _lane.Sprite!.Size.Y);
        foreach (var group in groups)
        {
            int place = _items.Count;
            var item = SceneObject.Copy(_itemTemplate, _layout.Object);
            item.Init(group, place + 1, _borderSize + place * _itemSpacing, place % 2 == 0 ? _itemHigh : _itemHigher);
            item.onTakeClick += OnTakeClick;
            item.onInactiveImageClick += OnImageClick;
            _items.Add(item);
        }
        _layoutSystem.RebuildScene();
    }

    private void UpdateMap()
    {
        var (taken, won) = (new List<ZuraVerovRewardGroup>(), new List<ZuraVerovRewardGroup>());
        _zuraVerovItemsUserObject.TransformItemsToGroups(_zuraVerovItemsUserObject.model.rewarded, taken);
        _zuraVerovItemsUserObject.TransformItemsToGroups(_zuraVerovItemsUserObject.model.received, won);
        foreach (var item in _items)
            item.UpdateState(taken.Contains(item.zuraVerovRewardGroup), won.Contains(item.zuraVerovRewardGroup));
        int last = _items.FindLastIndex(item => item.IsOk || item.CanTake);
        // Past the end once all is won.
        float light = last < 0 ? 0 : last == _items.Count - 1 ? _layout.Size.X + 200 : _items[last].X + 40;
        _lightLine.Size = new Vector2((light + 200) / Unit, _lightLine.Sprite!.Size.Y);
        _flow.Size = new Vector2((_lightLine.Size - _flow.Sprite!.Size).X, _flow.Sprite.Size.Y);
        _lightLine.Object.Active = _flow.Object.Active = last >= 0;
        _walker.AlignPosition = _walker.AlignPosition with { X = MathF.Min(light + 120, _layout.Size.X - 110) };
        int count = _items.Count(item => item.IsOk);
        _sliderText.Value = $"{count}/{_items.Count}";
        _slider.Size = new Vector2(MathF.Max(48, _sliderWidth * count / _items.Count) / Unit, _slider.Sprite!.Size.Y);
        _slider.Object.Active = count > 0;
    }

    private void FocusOnItem(ZuraVerovRewardGroup? group)
    {
        var item = _items.Find(item => item.zuraVerovRewardGroup == group) ?? _items.Find(item => item.CanTake) ?? _items.FindLast(item => item.IsOk) ?? _items[0];
        float view = _layoutSystem.Size.X / _layoutSystem.Scale;
        _scrollView.ScrollPosition = Math.Clamp(view / 2 - item.X, MathF.Min(0, view - _layout.Size.X), 0);
    }

    // One after the other.
    private async Promise PulseAsync()
    {
        await Timeline.Delay(_takePulseTimeStartDelay, unscaled: true);
        while (_items.Exists(item => item.CanTake))
        {
            do
                _pulsing = (_pulsing + 1) % _items.Count;
            while (!_items[_pulsing].CanTake);
            _items[_pulsing].StartTakePulseAnim();
            await Timeline.Delay(_takePulseTimeDelay, unscaled: true);
        }
    }

    private void OnTakeClick(RewardMapItemController item)
    {
        if (!IsOpen)
            return;
        Hide();
        _rewardsController.ReceiveToReward(item.zuraVerovRewardGroup, item.PicturePosition);
    }

    private void OnImageClick(RewardMapItemController item)
    {
        item.Refuse();
        if (!item.IsOk && !_isExplained)
            _rewardsController.ShowRewardHint();
    }
}
