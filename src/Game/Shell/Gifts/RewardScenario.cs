using MetaGame;
using Quarn.Core.Asyncs;
using Utils.Analytics;

namespace GamesStartScene.Reward;

/// <summary>After a completed game a gift comes out of its house and opens.</summary>
public sealed class RewardScenario : Component
{
    [Inject] private RewardsRuntimeService _rewardsRuntimeService;
    [Inject] private RewardBlackout _rewardBlackout;
    [Inject] private RewardBoxAnimator _rewardBoxAnimator;
    [Inject] private RewardItemsDialogChooser _rewardItemsDialogChooser;
    [Inject] private WellDoneWindow _wellDoneWindow;
    [Inject] private IGamesLocations _locations;
    [Inject] private IGamesScroll _scroll;
    [Inject] private GiftCountService _giftCountService;
    [Inject] private RateUsWindow _rateUsWindow;
    [Inject] private TivvleAnalytics _tivvleAnalytics;
    private string _lastCompleteGame = "";
    private IRewardRuntime? _rewardRuntime;
    private IRewardItemsDialog? _rewardItemsDialog;

    public void Init(RewardAgs args)
    {
        _lastCompleteGame = args.CompeteGame;
        if (_lastCompleteGame != "")
        {
            _scroll.ScrollTo(_lastCompleteGame);
            _rewardBoxAnimator.SetGiftSyncPosition(_locations.FindMiniGameLocation(_lastCompleteGame));
        }
        _giftCountService.Refresh();
        _rewardsRuntimeService.RefreshOwnedCount();
    }

    public Promise Load()
    {
        if (_lastCompleteGame == "")
            return Promise.Completed;
        _rewardRuntime = _rewardsRuntimeService.GetNextReward();
        if (_rewardRuntime == null)
            return Promise.Completed;

        // Before the child sees anything of it: whoever closes the program during the ceremony finds the gift later.
        _rewardRuntime.Own();
        _tivvleAnalytics.OwnReward(_rewardRuntime.RewardId);
        _rewardItemsDialog = _rewardItemsDialogChooser.Choose(_rewardRuntime.RewardType);
        // Not awaited: its pictures may come while the gift is still closed.
        _rewardItemsDialog?.Load(_rewardRuntime).Forget();
        return Promise.Completed;
    }

    public async Promise Run()
    {
        if (_lastCompleteGame == "")
            return;
        using (await _rewardBlackout.Show().HeldBy(this))
        {
            _rewardBlackout.SetGrassVisible(true);
            if (_rewardRuntime == null)
                await RunNoReward();
            else
                await RunReward();
        }
        _giftCountService.Refresh();
        _rewardsRuntimeService.RefreshOwnedCount();
    }

    private async Promise RunReward()
    {
        await _rewardBoxAnimator.Show();
        if (_rewardItemsDialog != null)
            await _rewardItemsDialog.Show();
        _rewardBlackout.SetGrassVisible(false);
        if (_rateUsWindow.IsDue(_rewardsRuntimeService.OwnedCount))
            await _rateUsWindow.Show();
        await _rewardBoxAnimator.Hide();
    }

    private async Promise RunNoReward()
    {
        _tivvleAnalytics.OwnLastReward();
        await _wellDoneWindow.Show();
    }
}
