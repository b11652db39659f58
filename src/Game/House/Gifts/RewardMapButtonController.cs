using Quarn.Controls.Layout;
using Zuraverov.Config;
using Zuraverov.Config.UserObjects;

namespace Zuraverov.UI.RewardMap;

/// <summary>Opens the reward map, and tells how many gifts wait there.</summary>
public sealed class RewardMapButtonController : Component
{
    [FromScene] private RewardMapController _rewardMapController;
    [FromScene] private LayoutRectPointerEvents _button;
    [FromScene] private SceneObject _rewardNumberRoot;
    [FromScene] private Text _rewardNumber;
    [FromScene] private Animator _animator;
    [Inject] private ZuraVerovItemsUserObject _userObject;

    public void Show(ZuraVerovItemBinder? binder = null) => _rewardMapController.Show(binder);

    public void Hide() => _rewardMapController.Hide();

    /// <summary>As long as there is something to take.</summary>
    public void TryShow()
    {
        if (_userObject.GetUntakenRewardCount() > 0)
            Show();
    }

    public void UpdateState()
    {
        int count = _userObject.GetUntakenRewardCount();
        _rewardNumberRoot.Active = count > 0;
        _rewardNumber.Value = $"{count}";
        _animator.Set("Waits", count > 0);
    }

    protected override void OnCreated() => _button.Click += _ => Show();

    protected override void OnEnabled() => UpdateState();
}
