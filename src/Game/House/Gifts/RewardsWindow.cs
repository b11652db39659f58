using CoreUtils.Core.States;
using MetaGame;
using Quarn.Core;
using Quarn.Core.Asyncs;
using QuarnPostProcess;
using Utils.UI.Fade;
using Zuraverov.Config;

namespace Zuraverov.Rewards;

/// <summary>A gift box before the house. The child taps it open, wherever it taps: whoever shows it holds the fade that takes all taps.</summary>
public sealed class RewardsWindow : Component
{
    private int _tapIndex, _tapsAllowed;
    private bool _complete;

    [FromScene] private SceneObject _stage;
    [FromScene] private Animator _animator;
    [FromScene] private StateEventsListener _stateEventsListener;
    [FromScene] private Picture _rewardSprite;
    [FromScene] private float _rewardSpriteSize = 4;
    [FromScene] private string _exitWithState = "RewardHide";

    /// <summary>When it has passed, one more tap counts.</summary>
    [FromScene] private string _lastTapState = "RewardsBoxExplosion";
    [FromScene] private string _triggerShowBox = "ShowBox";
    [FromScene] private string[] _triggersTap = ["Tap1", "Tap2", "Tap3"];
    [FromScene] private int _tapsLimit = 3;
    [FromScene] private QuarnScreenShot _screenShot;
    [Inject] private PauseFade _fade;
    [Inject] private SingleExitMenu _exitMenu;

    /// <summary>Where the thing hovers that came out of the box.</summary>
    public Vector3 PicturePosition => _rewardSprite.Object.Position;

    public async Promise ShowDialog(ZuraVerovRewardGroup group)
    {
        using var opened = await Open().HeldBy(this);
        _rewardSprite.ShowIn(group.preview, _rewardSpriteSize);
        await _screenShot.SetScreenShotMode();
        _animator.Trigger(_triggerShowBox);
        while (!_complete)
            await Timeline.SkipFrame();
    }

    protected override void OnCreated()
    {
        _stateEventsListener.onStateEnter += (_, args) => _complete |= args.stateInfo.Is(_exitWithState);
        _stateEventsListener.onStateExit += (_, args) => _tapsAllowed += args.stateInfo.Is(_lastTapState) ? 1 : 0;
    }

    // However it ends, the house is seen again.
    private DisposableCallback Open()
    {
        (_tapIndex, _tapsAllowed, _complete) = (0, _tapsLimit, false);
        _stage.Active = true;
        _animator.BeginAnew();
        _fade.onPointerDown += OnPointerDown;
        return new DisposableCallback(() =>
        {
            _fade.onPointerDown -= OnPointerDown;
            _screenShot.SetNormalMode();
            _stage.Active = false;
        });
    }

    private void OnPointerDown(Pointer pointer)
    {
        // Left shut, the box comes again with the next visit.
        if (!_exitMenu.TryLeave(pointer) && _tapIndex < Math.Min(_triggersTap.Length, _tapsAllowed))
            _animator.Trigger(_triggersTap[_tapIndex++]);
    }
}
