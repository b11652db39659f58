namespace GamesStartScene.Reward;

/// <summary>The parts of the ceremony around a gift.</summary>
public sealed class RewardScenarioInstaller : Installer
{
    [FromScene] private RewardBlackout _rewardBlackout;
    [FromScene] private WellDoneWindow _wellDoneWindow;
    [FromScene] private RewardItemsDialogChooser _rewardItemsDialogChooser;
    [FromScene] private RewardBoxAnimator _rewardBoxAnimator;
    [FromScene] private RewardGiftSyncPoints _giftSyncPosition;
    [FromScene] private RateUsWindow _rateUsWindow;

    public override void InstallBindings() => BindFields();
}
