using MetaGame;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

/// <summary>Shows what the child has won for its doll house, side by side.</summary>
public sealed class LegacyRewardItemsDialog : RewardItemsDialog<LegacyRewardRuntime>
{
    private readonly List<Sprite> _rewardSprites = [];
    [FromScene] private LayoutRectPointerEvents[] _continueButtons = [];
    private List<MainMenuRewardLayout> _layouts = [];
    private PromiseCompletionSource? _completion;

    protected override void OnCreated()
    {
        _layouts = Object.FindAll<MainMenuRewardLayout>();
        foreach (var button in _continueButtons)
            button.Click += _ => PromiseCompletionSource.SafeCompleteAndNull(ref _completion);
    }

    protected override Promise OnLoad()
    {
        _rewardSprites.Clear();
        foreach (var group in RewardRuntime!.RewardData.ZuraVerovReward.groups)
        {
            if (group.preview is { } preview)
                _rewardSprites.Add(preview);
            else
                Log.Info($"{group.AssetName} has no picture to show");
        }
        return Promise.Completed;
    }

    protected override async Promise OnShow()
    {
        // The largest takes what fits nowhere.
        var fitting = _layouts.Find(layout => layout.Previews.Count == _rewardSprites.Count) ?? _layouts[^1];
        foreach (var layout in _layouts)
            layout.SetVisible(layout == fitting);
        fitting.SetSprites(_rewardSprites);
        _completion = new PromiseCompletionSource();
        await _completion.promise;
    }
}
