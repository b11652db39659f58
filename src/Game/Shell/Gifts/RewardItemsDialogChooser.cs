using MetaGame;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

/// <summary>Knows the dialog for each kind of reward, and points at the cards until one is tapped.</summary>
public sealed class RewardItemsDialogChooser : Component
{
    [FromScene] private float _hintPauseLong = 2;
    [FromScene] private float _hintPauseShort = 0.5f;
    private List<StickerRewardView> _stickers = [];

    public IRewardItemsDialog? Choose(RewardType rewardType) =>
        Object.FindAll<IRewardItemsDialog>().Find(dialog => dialog.RewardType == rewardType);

    protected override void OnStarted()
    {
        _stickers = Object.FindAll<StickerRewardView>();
        foreach (var sticker in _stickers)
            sticker.Click += _ => Object.CancelPromise(HintAsync);
        Object.Promise(HintAsync);
    }

    private async Promise HintAsync()
    {
        while (true)
        {
            await Timeline.Delay(_hintPauseLong);
            foreach (var sticker in _stickers)
            {
                sticker.Punch();
                await Timeline.Delay(_hintPauseShort);
            }
        }
    }
}
