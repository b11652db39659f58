using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>The icon in a corner of the main menu. It shows our other programs in turn, and appears when their pictures are there.</summary>
public sealed class CrossPromoButton : Component
{
    [FromScene] private DialogButton _button;
    [FromScene] private BoolAnimator _boolAnimator;
    [FromScene] private CrossPromoImage _icon;
    [FromScene] private Animator _movement;
    [FromScene] private float _pingSeconds = 4;
    [FromScene] private float _nextSeconds = 5;
    [FromScene] private float _turnSeconds = 0.25f;
    [Inject] private CrossPromoLoadService _loadService;
    [Inject] private CrossPromoSettings _settings;
    private string[] _apps = [];
    private int _index;

    public event Action<CrossPromoAppsPayload>? Click;

    /// <summary>Begins with this program.</summary>
    public void LoadAndShow(int appIndex) => Object.Promise(LoadAndShowAsync, appIndex);

    public void HideAndDestroy() => _boolAnimator.HideAndDestroy();

    protected override void OnCreated() => _button.Click += () => Click?.Invoke(new CrossPromoAppsPayload(_apps, _index));

    private async Promise LoadAndShowAsync(int appIndex)
    {
        _apps = await _loadService.LoadApps(_settings.IconMode) ?? [];
        if (_apps.Length == 0)
            return;
        await _loadService.CacheImages(CrossPromoImageType.Icon, _apps);
        _index = appIndex % _apps.Length;
        _icon.SetApp(_apps[_index]);
        _boolAnimator.SetValue(true);
        await ChangeIconCycle();
    }

    private async Promise ChangeIconCycle()
    {
        while (true)
        {
            await Timeline.Delay(_pingSeconds);
            _movement.Trigger("Ping");
            await Timeline.Delay(_nextSeconds);
            _movement.Trigger("Next");
            await Timeline.Delay(_turnSeconds);
            _index = (_index + 1) % _apps.Length;
            _icon.SetApp(_apps[_index]);
        }
    }
}
