using Quarn.Core;
using Quarn.Core.Asyncs;
using Utils.UI;
using Utils.UI.Dialogs;
using Utils.UI.Fade;
using Zuraverov.Config;
using Zuraverov.Config.UserObjects;
using Zuraverov.UI.RewardMap;

namespace Zuraverov.Rewards;

/// <summary>Brings gifts from the reward map to their places, and tells how more are won.</summary>
public sealed class RewardsController : Component
{
    private readonly List<ZuraVerovItemBinder> _binders = [];

    [FromScene] private RewardsFx _rewardFx;
    [FromScene] private RewardsCamera _rewardCamera;
    [FromScene] private RewardMapButtonController _rewardMapButtonController;
    [FromScene] private Color _fadeColor;
    [FromScene] private float _explosionTimeout = 0.15f;
    [FromScene] private float _appearTimeout = 0.7f;

    /// <summary>Time to look at it.</summary>
    [FromScene] private float _finishRewardTimeout = 0.8f;
    [FromScene] private Metagame.Audio.VoiceLine _hintVoice;
    [Inject] private ZuraVerovItemsUserObject _userObject;
    [Inject] private PauseFade _fade;
    [Inject] private DialogBox _rewardHint;
    [Inject] private Messages _messages;

    /// <summary>A gift has come to its place.</summary>
    public event Action? onRewardReceiveFinished;

    public void Add(ZuraVerovItemBinder binder)
    {
        _binders.Add(binder);
        binder.onLockedItemClick += ShowRewardHint;
        binder.SetStatus(GetItemStatus(binder.dataModel.AssetName));
    }

    public ZuraVerovItemStatus GetItemStatus(string id) =>
        (_userObject.Owned(id) ? ZuraVerovItemStatus.Owned : 0)
        | (_userObject.Rewarded(id) ? ZuraVerovItemStatus.Rewarded : 0)
        | (_userObject.Received(id) ? ZuraVerovItemStatus.Received : 0);

    /// <param name="startFxPosition">Of its lantern.</param>
    public void ReceiveToReward(ZuraVerovRewardGroup group, Vector3 startFxPosition) => Object.Promise(FinishRewardAsync, group, startFxPosition);

    /// <summary>What waits is shown on the map; for the rest there are games to play.</summary>
    public void ShowRewardHint(ZuraVerovItemBinder owner)
    {
        if (GetItemStatus(owner.dataModel.AssetName).HasFlag(ZuraVerovItemStatus.Received))
            _rewardMapButtonController.Show(owner);
        else
            ShowRewardHint();
    }

    public void ShowRewardHint() => Object.Promise(ShowRewardHintAsync);

    private async Promise ShowRewardHintAsync()
    {
        using var fade = await _fade.Lock().HeldBy(this);
        _hintVoice.Say();
        await _rewardHint.ShowOk(_messages.rewardHint.Text!);
    }

    private async Promise FinishRewardAsync(ZuraVerovRewardGroup group, Vector3 startFxPosition)
    {
        using (await Block().HeldBy(this))
        {
            var binders = _binders.FindAll(binder => group.Contains(binder.dataModel.AssetName));
            var position = FindRewardPosition(binders);
            _rewardFx.Show(group.preview, startFxPosition);
            if (group.moveCameraOnReward && binders.Count > 0)
            {
                _rewardFx.SetCenterTween(_rewardCamera.CalcMoveDuration(position)).Forget();
                await _rewardCamera.MoveToTarget(group.stageIndex - 1, position);
            }
            await _rewardFx.SetPositionTween(position);
            _rewardFx.Explosion();
            await Timeline.Delay(_explosionTimeout, unscaled: true);
            foreach (var binder in binders)
                binder.Appear(_appearTimeout);
            // Whatever comes now, it is in the house.
            _userObject.model.Reward(group.items);
            _userObject.Save();
            _rewardMapButtonController.UpdateState();
            await Timeline.Delay(_appearTimeout, unscaled: true);
            foreach (var binder in binders)
                binder.SetStatus(GetItemStatus(binder.dataModel.AssetName));
            await Timeline.Delay(_finishRewardTimeout, unscaled: true);
        }
        _rewardMapButtonController.TryShow();
        onRewardReceiveFinished?.Invoke();
    }

    // Nothing can be touched meanwhile. However it ends, all is as before.
    private DisposableCallback Block()
    {
        var fade = _fade.Lock(_fadeColor);
        _rewardCamera.AllowMotions(false);
        return new DisposableCallback(() =>
        {
            fade.Dispose();
            _rewardFx.Hide();
            _rewardCamera.AllowMotions(true);
        });
    }

    private Vector3 FindRewardPosition(List<ZuraVerovItemBinder> binders)
    {
        if (binders.Count > 0)
            return binders[0].Center;
        Log.Error("no place for this gift in the house", this);
        return Camera.Main!.Object.Position with { Z = 0 };
    }
}
